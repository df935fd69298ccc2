# The door opens and is remembered. The sun in a window brings the night, but not through drawn curtains.
goto "Home"
tap "Bathroom doorway/Door"
expect "Bathroom doorway/Door" state IsOn true

tap "Bedroom window/Sun spot"
expect "Home/Sky" state ShowsDay false
expect "Bedroom window" state IsOn true
wait 4
tap "Bedroom window"
expect "Bedroom window" state IsOn false
expect "Bedroom window/Sun spot" state Active false

restart
goto "Home"
expect "Bathroom doorway/Door" state IsOn true
expect "Bedroom window/Sun spot" state Active false

# A window without curtains.
goto "TryBuildings"
tap "Shop window/Sun spot"
expect "Showroom/Sky" state ShowsDay true
