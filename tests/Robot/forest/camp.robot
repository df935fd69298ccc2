# A day and a night in the camp, at the pond and with the beast.
goto "Forest"
expect "Mist" state Rate 3
drag "Fishing jar" world 32.6 -5.2
expect "Fishing jar" on "Pond"
wait 1
drag "Fishing jar" world 36.4 -5.35
shot out/forest/11-jar.png optional

tap "Berry bush"
wait 1
drag "Raspberry" "Beast/MouthMiddle"
wait 3
expect "Red bundle" exists

tap "Acorn twig"
tap "Oak's face"
drag "Oak conker" "Bin"
expect "Oak conker" missing
down 1 "Spare marshmallows"
move 1 world 14 -5 0.4
expect "Spare marshmallows" state IsCooking true # Their stick ends below the flames.
move 1 world 14 -3.2 0.4
wait 3
shot out/forest/12-toasting.png optional
move 1 "Rowan/LeftHand" 0.4
up 1

expect "Hand lantern" state Tappable.IsOn false
drag "Hand lantern" "Ingrid"
expect "Hand lantern" state Tappable.IsOn true
drag "Rowan" "Sleeping bag"
expect "Rowan" on "Sleeping bag"
expect "Camp butterfly/Air" moves
night
wait 3
expect "Mist" state Rate 6
expect "Fireflies/Swarm" state IsEmitting true
shot out/forest/13-camp-night.png optional
restart
goto "Forest"
expect "Hand lantern" held by "Ingrid"
expect everything rests
