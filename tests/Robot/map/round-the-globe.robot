goto "GlobalMap"

# A drag that begins on a house turns the globe and enters nothing.
down 1 "Home house"
move 1 0.3 0.5 0.6
move 1 0.5 0.5 0.6
wait 0.3
up 1
wait 3
expect place "GlobalMap"
expect "Map" state CurrentDistrict Suburb

# A short flick is one district on, in either direction and across the seam.
down 1 0.4 0.9
move 1 0.55 0.9 0.1
up 1
expect "Map" state IsIdle true
expect "Map" state CurrentDistrict Mountains
repeat 8
  down 1 0.6 0.9
  move 1 0.45 0.9 0.1
  up 1
  expect "Map" state IsIdle true
end
expect "Map" state CurrentDistrict City

# The map opens again where it was left, also after quitting.
restart
wait 4
expect place "Start"
tap "Play button"
expect place "GlobalMap"
expect "Map" state IsIdle true
expect "Map" state CurrentDistrict City

monkey 30

goto "Start"
monkey 10
