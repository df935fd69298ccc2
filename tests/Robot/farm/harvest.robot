# Ploughing, sowing and three ways to harvest; then the animals. With a window, pictures are left in out/farm.
goto "Farm"
expect "Wanjiru" on "Tractor"
shot out/farm/1-first.png optional

# The basket takes the ripe tomatoes after a second.
down 1 "Basket"
move 1 world 25 -3.6 0.3
expect "Basket/Tomato" in "Basket"
move 1 world 26.3 -5.6 0.3
up 1

# The plough opens the first patch, and the sower follows.
down 1 "Tractor"
move 1 world 23.4 -4.4 1.5
expect "First patch/Soil" state IsOn true
shot out/farm/2-plough.png optional
move 1 world 14 -5.25 1
move 1 world 16 -5.25 0.6
up 1
drag "Sower" "Tractor/Hitch" 1
expect "Sower" on "Tractor"
down 1 "Tractor"
move 1 world 23.4 -4.4 1.5
wait 1
move 1 world 14 -5.25 1
move 1 world 16 -5.25 0.6
up 1
down 1 "Watering can"
move 1 world 19.2 -3.2 0.6
wait 3
expect "First patch/Soil" state HasProduce true
move 1 world 23.7 -5.55 0.4
up 1
shot out/farm/3-grown.png optional
drag "First patch/Corn" "Speckled hen/MouthMiddle" 2
expect "Speckled hen" state Expression Happy
wait 2

drag "Harvester" "Tractor/Hitch" 1
expect "Harvester" on "Tractor"
down 1 "Tractor"
move 1 world 16 -4.6 0.5
move 1 world 25 -4.6 3
expect "First patch/Soil" state HasProduce false
shot out/farm/4-harvester.png optional
move 1 world 14 -5.4 1.5
up 1

# The hoe digs, and its outline goes when it is hung up.
expect "Hoe hook/Outline" state Active true
down 1 "Hoe"
move 1 world 23 -5.5 0.5
expect "Molehill" state IsOn true
move 1 "Hoe hook/Hook" 2
up 1
expect "Hoe hook/Outline" state Active false

tap "Pump"
expect "Bucket" state Filled true
tap "Mill"
tap "Hive"
drag "Lamb" "Mud"
expect "Lamb" state IsDirty true
drag "Lamb" world 36.65 -3.2
expect "Lamb" state IsDirty false
drag "Pig" "Sty/Straw"
expect "Pig" state IsAsleep true
drag "Leek" "Compost/Opening"
expect "Leek" missing
night
wait 3
shot out/farm/5-night.png optional

restart
goto "Farm"
expect "Harvester" on "Tractor"
expect "Wanjiru" on "Tractor"
expect "Hoe hook/Outline" state Active false
expect "Leek" in "Oak crate"
expect everything rests
wait 1
shot out/farm/6-again.png optional
