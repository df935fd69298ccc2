goto "TryDevices"
tap "Yellow"
expect "Red" state IsInTapMode true
expect "Blue" state IsInTapMode true

expect "Wand" state RainbowEffect.IsRunning false
tap "Wand"
expect "Wand" state RainbowEffect.IsRunning true
tap "Drone"
expect "Drone/Flying" state Active true
expect "Drone/Parked" state Active false
expect "Disco" state RainbowEffect.IsRunning false
tap "Disco"
expect "Disco" state RainbowEffect.IsRunning true
restart
goto "TryDevices"
expect "Wand" state RainbowEffect.IsRunning true
expect "Disco" state RainbowEffect.IsRunning true
expect "Drone/Flying" state Active true
tap "Drone"
expect "Drone/Parked" state Active true
tap "Disco"
expect "Disco" state RainbowEffect.IsRunning false

down 1 "Jelly"
expect "Jelly" state Squash.State Pushed
up 1
expect "Jelly" state Squash.State Idle
expect "Big wheel/Wheel" state RotationVelocity -24

# The blower turns round, and its gusts with it.
tap "Blower"
expect "Blower/Gusts" state IsEmitting true
expect "Blower/Gusts" state SortingOrder 0
drag "Blower" world 39.5 -5.4
expect "Blower/Gusts" state MirrorsShape true
