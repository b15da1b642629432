/*
 * Shows the store picker and the filter for courses and teachers together, with made-up lists.
 * What is picked is kept here and handed back to the pickers, and the chosen store also sets the
 * storeId of the filter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScheduleFilterPicker } from '@/pages/appointment/pickers/ScheduleFilterPicker';
import { StorePicker } from '@/pages/appointment/pickers/StorePicker';
import type { AppointmentStore } from '@/pages/appointment/shared/api/records';

/**
 * The index makes each store distinct: the first gets s0 and number 1788, the second s1 and 1789.
 */
const stores = ['静安芭蕾中心', '徐汇滨江店', '纽约林肯中心店'].map((name, i) => ({
  storeKey: `s${i}`,
  name,
  address: `南京西路 ${1788 + i} 号`,
}));

/**
 * The second course has no upcomingCount, so the picker also has to cope without it.
 */
const courses = [
  { id: 1, title: '成人芭蕾零基础', durationMinutes: 75, defaultHourCost: 1, upcomingCount: 12 },
  { id: 2, title: 'RAD 三级', durationMinutes: 60, defaultHourCost: 1.5 },
];
/**
 * A long list, t0 to t199, titled from 老师1 to 老师200.
 */
const teachers = Array.from({ length: 200 }, (_, i) => ({
  id: `t${i}`,
  title: `老师${i + 1}`,
  desc: '授课老师',
  avatarUrl: `/media/picture/teacher-t${i}-200x200.png`,
}));

export default function BookingPickers() {
  // Undefined until a store is picked. Until then the pickers get an empty id, and the name reads
  // 选择门店.
  const [store, setStore] = useState<AppointmentStore>();
  const [courseId, setCourseId] = useState('');
  const [teacherId, setTeacherId] = useState('');
  return (
    <View style={styles.page}>
      <StorePicker
        visible
        disabled={false}
        activeStoreId={String(store?.storeKey ?? '')}
        selectedStoreName={store?.name ?? '选择门店'}
        stores={stores}
        loading={false}
        onOpenOptions={() => {}}
        onSelectStore={setStore}
      />
      <ScheduleFilterPicker
        storeId={String(store?.storeKey ?? '')}
        {...{ courses, teachers, courseId, teacherId }}
        onSelectCourse={setCourseId}
        onSelectTeacher={setTeacherId}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, gap: 12, padding: 16, backgroundColor: '#F4F5F7' } });
