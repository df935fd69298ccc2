# From the launch into the home and back, with a picture of each screen.
# ./play --robot docs/way-in.robot --size 1024x768 (or 1920x1080, 2340x1080)
wait 4
expect place "Start"
shot out/way-in/1-start.png
tap "Play button"
expect place "GlobalMap"
expect "Map" state IsIdle true
shot out/way-in/2-map.png
tap "Home house"
wait 0.5
shot out/way-in/3-flight.png
wait 0.5
expect place "Home"
shot out/way-in/4-home.png
tap "Back button"
expect place "GlobalMap"
shot out/way-in/5-map-again.png
