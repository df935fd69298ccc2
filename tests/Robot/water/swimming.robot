# Things and people go into a pool, onto what floats in it, and out again.
goto "TryWater"
expect "Swimmer" state IsFloating true
expect "Fish" state HasSunk true
expect "Edge cup" state IsInWater false

drag "Ball" world 12 2
expect "Ball" state IsFloating true
drag "Car" world 6 -5.3
expect "Car" state HasSunk true
drag "Teddy" "Air bed/Seat"
expect "Teddy" on "Air bed"
drag "Swimmer" world 13.6 -1
wait 1
drag "Swimmer" world 13.6 -4.6
expect "Swimmer" on "Swim ring"

restart
goto "TryWater"
expect "Ball" state IsFloating true
expect "Car" state HasSunk true
expect "Teddy" on "Air bed"
expect "Swimmer" on "Swim ring"
drag "Car" world 2.4 -5.3
expect "Car" state IsInWater false
expect "Car" at 2.4 -5.3

drag "Cup" world 19 -4.6
expect "Cup" state Filled true
drag "Sailor" "Raft/Left seat" 2
expect "Sailor" on "Raft"
expect everything rests
