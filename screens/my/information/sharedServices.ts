/** The outside services that get personal information from the client. */
export interface SharedService {
  name: string;
  purpose: string;
  scene: string;
  info: string;
  partnership: string;
  privacy: string;
  official?: string;
}

export const sharedServices: SharedService[] = [
  {
    name: '神策数据分析SDK',
    purpose: '用户行为分析、数据埋点',
    scene: '用户登录、浏览页面、点击按钮、学习课程时',
    info: '设备属性信息（硬件型号、系统版本、设备配置、唯一设备标识符）、设备状态信息（应用安装列表）',
    partnership: '神策网络科技（北京）有限公司',
    privacy: 'https://www.sensorsdata.cn/compliance/privacy.html',
  },
  {
    name: '支付宝 SDK',
    purpose: '用户使用支付宝购买商品',
    scene: '用户选择支付宝付款时',
    info: '设备标识信息（安卓：Android ID、OAID；iOS：IDFV、IDFA；SIM卡的IMSI）、MAC地址、IP地址、WLAN接入点（SSID、BSSID）、Wi-Fi列表、网络信息、设备信息、应用安装列表',
    partnership: '支付宝（中国）网络技术有限公司',
    privacy: 'https://opendocs.alipay.com/open/01g6qm',
    official: 'https://open.alipay.com/',
  },
  {
    name: '微信Open SDK',
    purpose: '微信支付、微信登录、分享，打开微信客服和学习小程序',
    scene: '用户选择微信支付、使用微信登录、分享内容，或点击咨询按钮打开客服、小程序时',
    info: '分享到朋友圈或收藏的图片（不用于关联、追踪用户）；经用户授权的微信头像、昵称、地区、性别；收银台与支付结果；客服与学习小程序',
    partnership: '深圳市腾讯计算机系统有限公司',
    privacy: 'https://support.weixin.qq.com/cgi-bin/mmsupportacctnodeweb-bin/pages/RYiYJkLOrQwu0nb8',
    official: 'https://open.weixin.qq.com/',
  },
  {
    name: '腾讯Bugly',
    purpose: 'APP崩溃信息监测',
    scene: '应用发生异常崩溃上报',
    info: '日志信息（自定义日志、系统日志、崩溃堆栈）、设备ID、联网信息、系统名称与版本、国家代码、应用安装列表、硬件序列号',
    partnership: '深圳市腾讯计算机系统有限公司',
    privacy: 'https://privacy.qq.com/document/preview/fc748b3d96224fdb825ea79e132c1a56',
    official: 'https://bugly.qq.com/',
  },
  {
    name: '阿里OSS对象存储SDK',
    purpose: '用于上传视频、图片',
    scene: '用于存储APP中视频、图片的文件数据',
    info: '设备信息、唯一设备标识（IMEI、Android ID、IDFA、OPENUDID、GUID、SIM卡的IMSI）、网络信息',
    partnership: '阿里云计算有限公司',
    privacy:
      'https://terms.aliyun.com/legal-agreement/terms/suit_bu1_ali_cloud/suit_bu1_ali_cloud201902141711_54837.html',
    official: 'https://www.aliyun.com/product/oss',
  },
];
