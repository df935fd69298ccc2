# A match, and the ice is polished afterwards. With a window, pictures are left in out/rink.
goto "IceRink"
shot out/rink/1-first.png optional
expect "Seal pup" state Flop 1

# A shot stays in the net, and the other team's fans cheer.
down 1 world 18.2 -4.8
move 1 world 16.8 -4.8 0.15
expect "Blue fans" state IsInTapMode true
wait 0.3
shot out/rink/2-goal.png optional
wait 6
up 1
expect "Puck" at 13.1 -4.5

# The sinking goal shoves it out by 2, and then it can be taken again.
tap "Right score/More"
expect "Right score" state Count 4
tap "Red button"
wait 0.4
shot out/rink/2-sinking.png optional
expect "Puck" state Falling true
wait 0.6
expect "Puck" at 15.1 -4.5
down 1 "Puck"
move 1 world 18.5 -4.9 1
wait 1.5   # Or it slides on.
up 1
expect "Puck" at 18.5 -5.05
tap "Left flag"

# Left while the other goal sinks, both are found down, and nothing is shoved again.
down 1 "Red stone"
move 1 world 36 -4.5 1
wait 1.5
up 1
tap "Blue button"
wait 0.2
restart
goto "IceRink"
expect "Blue goal/Far side/Resting" state SvgMeshInterface.On false
expect "Right score" state Count 4
down 1 "Red stone"
expect "Red stone" state IsBeingTouched true
up 1
tap "Blue button"
expect "Blue goal/Far side/Resting" state SvgMeshInterface.On true

drag "Malik" "Resurfacer" 1.5
expect "Malik" on "Resurfacer"
down 1 "Resurfacer"
expect "Resurfacer" state IsPolishing false
move 1 world 31 -4.6 2
expect "Resurfacer" state IsPolishing true
expect "IceShineParticles" not state Count 0
shot out/rink/3-polishing.png optional
up 1
expect "Resurfacer" state IsPolishing false

tap "Urn"
expect "Red mug" state Filled true
drag "Seal pup" "Igloo/Bed" 3
expect "Seal pup" state IsAsleep true
tap "First snowball"
tap "Penguin"
night
wait 3
shot out/rink/4-night.png optional
drag "Anouk" "Skating seal" 3
expect "Anouk" on "Skating seal"
wait 3
shot out/rink/5-hut.png optional
expect everything rests
