import { useState } from 'react';
import { getTimeStamp } from '../../core/dates';
import { Label } from '../Label';

const day = 86_400;
const daysToSign = 30;

/** "29天 23时 59分" */
function timeLeft(created: string) {
  const seconds = Math.floor((getTimeStamp(created) - Date.now()) / 1000) + daysToSign * day;
  if (!(seconds > 0)) return '0天0时0分';
  const [days, hours, minutes] = [seconds / day, (seconds % day) / 3600, (seconds % 3600) / 60].map(Math.floor);
  return `${days}天 ${hours}时 ${minutes}分`;
}

/** The time left to sign an older agreement, as it was when this was first shown. */
export function SignProtocolsCountDown({ time }: { time: string }) {
  const [text] = useState(() => timeLeft(time));
  return <Label>{text}</Label>;
}
