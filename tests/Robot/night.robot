# Night falls in one place and holds in the whole town; lamps, switches and the season's lanterns are found as they were left.
goto "TryNight"
expect "Upper left/Light" state IsShown false
tap "Sun"
wait 1
tap "Sun"   # Too soon.
wait 2.5
expect "TryNight/Sky" state ShowsDay false
expect "Upper left/Light" state IsShown true
expect "Butterfly/Air" state Rocking.On false
tap "Owl"

expect "Statue" state Level 0
tap "Left light"
expect "Statue" state Level 0.7
tap "Middle light"
expect "Statue" state Level 0.8
tap "Right light"
expect "Statue" state Level 0.9

tap "Switch"
expect "Wall lamp/Bulb" state IsTurnedOn true
tap "Neon tube"
expect "Neon tube/Bulb" state IsTurnedOn true
tap "Master switch"
expect "Neon tube/Bulb" state IsTurnedOn false
expect "Switch" state IsOn false
expect "Statue" state Level 0
wait 0.6
tap "Master switch"
expect "Floor lamp/Bulb" state IsTurnedOn true
wait 1
tap "Wall lamp"
expect "Switch" state IsOn false

expect "Lanterns" state Active true
expect "Snowflakes" state Active false
expect "Season button" state Active false   # Nothing of the season is in view here.
scroll 3
tap "Season button"
expect "Lanterns" state Active false

restart
goto "TryNight"
expect "TryNight/Sky" state ShowsDay false
expect "Wall lamp/Bulb" state IsTurnedOn false
expect "Neon tube/Bulb" state IsTurnedOn true
expect "Statue" state Level 0.9
expect "Lanterns" state Active false

goto "GlobalMap"
expect "Daylight" state ShowsDay false
expect "Home house/Walls" state LitWindows 2
tap "Sun"
expect "Home house/Walls" state LitWindows 0

goto "Home"
expect "Home/Sky" state ShowsDay true
expect "Season button" state Active false
tap "Living room switch"
expect "Picture lamp/Bulb" state IsTurnedOn false
tap "Sun"
expect "Home/Sky" state ShowsDay false
