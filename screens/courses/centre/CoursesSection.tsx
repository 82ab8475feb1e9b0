import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefContents, LoadingSign } from '../../../components/defaultPages';
import { AfterAMoment } from '../../../components/loading/AfterAMoment';
import { WhenLoaded } from '../../../components/loading/WhenLoaded';
import { PickerDate, type PickerHandle } from '../../../components/picker/PickerDate';
import { colors, size } from '../../../components/theme';
import { navigate } from '../../../core/navigation';
import { routerNavigateLogin } from '../../../core/pages';
import { dispatch, useSelector } from '../../../core/store';
import { isSignedIn } from '../../../models/app/rights';
import { sameId } from '../../../models/ids';
import { CoursesBlock, NewCourseListView } from './courses/NewCourseListView';
import { enterStage, openIntroduction } from './enterStage';
import type { useCentreData } from './useCentreData';

/** The major whose courses are not told apart by years. */
const majorWithoutYears = 14;

function NoCourses() {
  const signedIn = useSelector((state) => isSignedIn(state.app));
  return signedIn ? (
    <DefContents
      btnName="选课"
      goShoppingMall={() => dispatch(navigate('ShoppingMall'))}
      msg="选课后开始学习"
      type="live"
    />
  ) : (
    <DefContents btnName="登录" goShoppingMall={routerNavigateLogin} msg="登录后开始学习" type="live" />
  );
}

/** 我的课程 */
export function CoursesSection({ courses }: { courses: ReturnType<typeof useCentreData>['courses'] }) {
  const { visit, years, yearList, year, structure, chooseYear } = courses;
  const picker = useRef<PickerHandle>(null);
  const hasYears = useSelector((state) => !sameId(state.app.currentMajor.majorId, majorWithoutYears));
  const pickYear = () => picker.current?._showDatePicker(yearList.map(String), [String(year)]);
  return (
    <CoursesBlock onYear={hasYears && year ? pickYear : undefined} year={year}>
      {courses.isLoading ? (
        <View style={styles.waiting}>
          <AfterAMoment>
            <LoadingSign />
          </AfterAMoment>
        </View>
      ) : (
        <WhenLoaded empty={<NoCourses />} isEmpty={() => yearList.length === 0} loaded={years}>
          {() => (
            <WhenLoaded
              empty={<NoCourses />}
              isEmpty={({ course_info }) => course_info.length === 0}
              loaded={structure}
            >
              {({ course_info }) => (
                <NewCourseListView
                  key={visit}
                  newCourseEnterClass={enterStage}
                  newCourseInfo={course_info}
                  onCourseIntroduction={openIntroduction}
                />
              )}
            </WhenLoaded>
          )}
        </WhenLoaded>
      )}
      <PickerDate
        confirmDate={(chosen) => chooseYear(yearList.find((offered) => String(offered) === chosen) ?? chosen)}
        onRef={(handle) => {
          picker.current = handle;
        }}
      />
    </CoursesBlock>
  );
}

const styles = StyleSheet.create({
  waiting: { height: size(200), marginTop: size(12), borderRadius: size(14), backgroundColor: colors.waiting },
});
