# A jar that is dipped into the pond catches a creature, keeps it over a restart, and lets it go at the next dip.
goto "TryWater"
drag "Jar" world 30 -2
expect "Jar" state Filled true
expect "Jar" state HasCatch true
restart
goto "TryWater"
expect "Jar" state IsInWater true
expect "Jar" state HasCatch true
drag "Jar" world 26 -4.8
expect "Jar" state IsInWater false
expect "Jar" state HasCatch true
drag "Jar" world 30 -2
expect "Jar" state HasCatch false
