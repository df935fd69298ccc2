# A lever can be pulled as well as tapped.
goto "TownHall"
down 1 "Fountain lever"
move 1 0.75 0.8 0.5
up 1
expect "Fountain lever" state IsOn false
wait 0.5
tap "Fountain lever"
expect "Fountain lever" state IsOn true

goto "Bank"
down 1 "Power switch"
move 1 0.5 0.8 0.5
up 1
expect "Left cage" state IsOn false
wait 0.5
tap "Power switch"
expect "Left cage" state IsOn true

goto "Farm"
down 1 "Pump"
move 1 0.5 0.8 0.5
up 1
expect "Pump" state IsOn true
wait 0.5
tap "Pump"
expect "Pump" state IsOn false
