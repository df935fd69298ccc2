# A swipe that scrolls the place sets off nothing on its way.
goto "TownHall"
tap "One pigeon"
down 1 "Three pigeons"
move 1 0.2 0.5 0.4
up 1
expect "Statue/Doors" state TapAmount 1

goto "Bank"
down 1 "Lockdown button"
move 1 0.3 0.5 0.4
up 1
wait 0.5
expect "Left shutter" state HasMoved false
