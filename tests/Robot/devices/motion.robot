# What moves by itself, and what keeps its place, angle or size while its owner moves.
goto "TryDevices"
expect "Clock/Tail" moves
expect "Sign/Board" moves
expect "Asteroid/Rock" moves
expect "Lighthouse/Beam" moves
expect "Neon/Tubes" state Active false
expect "Neon/Tubes" state Active true

expect "Big wheel/Green" moves
wait 1
expect "Big wheel/Green" state Node.Angle 0

expect "Ghost/Sheet" state CurrentFrame 4
expect "Ghost/Grip" not state Node.Angle 0
expect "Trail" moves

tap "Drone"
wait 1
expect "Drone/Flying" moves

down 1 "Jelly"
wait 1
expect "Jelly/Body" not state Node.ScaleX 1.2
expect "Jelly/Cherry" state Node.ScaleX 1.2
up 1

drag "Blower" world 39.5 -5.4
expect "Blower/Body" state Node.ScaleX -1
expect "Blower/Badge" state Node.ScaleX 1
expect "Hills" not at 0 0

# Drips come and go, the waterfall is full at once, and a die rolls.
expect "Stalactite/Drip" not state Count 0
expect "Stalactite/Drip" state Count 0
expect "Waterfall/Water" not state Count 0
tap "Die"
expect "Die/Body" moves

# The map's animals dance to its music.
goto "GlobalMap"
map show "Countryside"
expect "Sheep 1" moves
