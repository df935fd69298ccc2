# Some doors, and a start anew between them. tools/Publish/windows plays it in the published Windows game, and looks at the pictures.
expect place "Start"
tap "Play button"
expect place "GlobalMap"
map show "Suburb"
expect "Map" state IsIdle true
tap "Home house"
expect place "Home"
shot out/windows/Home.png optional
drag "Apple" "Sofa"
expect "Apple" on "Sofa"
key Escape
expect place "GlobalMap"
expect "Map" state IsIdle true
tap "School house"
expect place "School"
shot out/windows/School.png optional
restart

expect place "Start"
tap "Play button"
expect place "GlobalMap"
map show "Suburb"
expect "Map" state IsIdle true
tap "Home house"
expect place "Home"
expect "Apple" on "Sofa"
shot out/windows/again.png optional
