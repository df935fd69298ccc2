# The weather house: when one of its dolls comes out, the other goes in.
goto "SkiSlope"
tap "Weather house/Rain"
expect "Weather house/Sun" state Tappable.IsOn false
tap "Weather house/Rain"
expect "Weather house/Sun" state Tappable.IsOn true
tap "Weather house/Sun"
expect "Weather house/Rain" state Tappable.IsOn true
restart
goto "SkiSlope"
expect "Weather house/Rain" state Tappable.IsOn true
expect "Weather house/Sun" state Tappable.IsOn false
