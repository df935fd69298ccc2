# Haruto rides the zip line there and back. With a window, pictures are left in out/tree-house.
goto "TreeHouse"
wait 1
shot out/tree-house/01-first.png optional
expect "Haruto" on "Zip line"

# A button is ignored during a ride.
tap "Left button"
wait 0.4
shot out/tree-house/02-off.png optional
tap "Left button"
wait 0.5
expect "Swing" moves
shot out/tree-house/03-riding.png optional
expect "Zip line" state IsRiding false
expect "Zip line" state CurrentSide Right
expect "Bee" at 27.15 4.3
tap "Right button"
wait 0.5
shot out/tree-house/04-back.png optional
expect "Zip line" state IsRiding false
expect "Bee" at 15.55 4.9

# Left in mid-ride with a button on, the seat is at the left end with its rider, and stays there.
drag "Haruto" world 11.3 -1.1
drag "Gudrun" "Swing/Seat"
tap "Left button"
wait 1
restart
goto "TreeHouse"
wait 0.5
expect "Right button" state IsOn true
expect "Zip line" state IsRiding false
expect "Bee" at 15.5 4.9
expect "Gudrun" on "Zip line"
expect "Haruto" on "Left deck"
shot out/tree-house/05-gudrun.png optional
expect everything rests
