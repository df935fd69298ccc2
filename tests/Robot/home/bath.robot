# The duck floats in the bath, the soap sinks in it, and both are still there next time.
goto "Home"
expect "Duck" state IsFloating true
drag "Duck" world 57.9 0.5
wait 1
expect "Duck" on "Bath"
expect "Duck" state IsFloating true
drag "Soap" "Bath/Water" 2
expect "Soap" state HasSunk true
restart
goto "Home"
expect "Duck" state IsFloating true
expect "Soap" state HasSunk true
drag "Duck" "Bath shelf"
expect "Duck" on "Bath shelf"
expect "Duck" state IsInWater false

# The shower washes the chalk out of a bather's hair.
drag "Mossel" world 52 -5
drag "Mina" world 57 -3
down 1 "Rose hair chalk"
move 1 "Mina/HairSpot" 0.4
wait 0.8
move 1 world 53 -5.5 0.3
up 1
expect "Mina" on "Bath"
expect "Mina" state DyeType Washable
tap "Shower"
expect "Mina" state DyeType None
