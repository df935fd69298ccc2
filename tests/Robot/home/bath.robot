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
