goto "TryDevices"
tap "Stopwatch/Start"
expect "Stopwatch" state Reading 0100
expect "Board" state IsRunning true
wait 9
restart
goto "TryDevices"
expect "Stopwatch/Tens" state CurrentFrame 1
expect "Stopwatch" state IsRunning true
expect "Stopwatch/Start" state CurrentAnimationIndex 1

# It freezes at its limit, and the next start begins at zero, also at a later visit.
wait 50
expect "Stopwatch" state Reading 5999
expect "Board" state Reading 5999
expect "Board" state IsRunning false
expect "Stopwatch/Start" state CurrentAnimationIndex 0
restart
goto "TryDevices"
tap "Stopwatch/Start"
expect "Board" state Reading 0100
tap "Stopwatch/Reset"
wait 1
expect "Stopwatch" state Reading 0000
expect "Board" state Reading 0000
expect "Stopwatch/Start" state CurrentAnimationIndex 0

# Home's cat clock miaows at the full hour.
goto "Home"
date 2025-12-31
clock 23:59:58
wait 1
expect "Cat clock" state HasDonged false
expect "Cat clock" state HasDonged true
wait 6
expect "Cat clock" state HasDonged false
