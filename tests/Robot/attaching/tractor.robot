# A tool snaps to the tractor, works while that is dragged, and gives way to the next.
goto "TryAttaching"
drag "Plough" world 34.6 -4.7
expect "Plough" on "Tractor/Hitch"
wait 0.5
drag "Sower" world 34.6 -4.7
expect "Sower" on "Tractor/Hitch"
expect "Plough" on "Floor"
expect "Tractor/Hitch" state IsVacant false
drag "Mina" "Tractor/Seat" 3
expect "Mina" on "Tractor"

down 1 "Tractor"
move 1 world 40 -5.2 1
expect "Sower" state IsWorking true
expect "Plough" state IsWorking false
move 1 0.5 0.75 1
up 1
expect "Tractor" state Mirrored true
expect "Sower" state IsWorking false

restart
goto "TryAttaching"
expect "Sower" on "Tractor/Hitch"
down 1 "Tractor"
expect "Sower" state IsWorking true
up 1
drag "Harvester" "Tractor/Hitch" 2
expect "Harvester" on "Tractor/Hitch"
wait 1
expect everything rests
