goto "TryCrops"
expect "Corn patch/Soil" state HasProduce true

# A seed from the packet goes into the planter by hand, and three waterings ripen it.
tap "Tomato seeds"
wait 1
expect "Planter/Sown" state Active false
drag "Tomato seed" world 4 -3.4
wait 1
expect "Planter/Sown" state Active true
down 1 "Can"
move 1 "Planter" 0.6
wait 3
expect "Planter/Soil" state HasProduce true
expect "Planter/Sown" state Active false
move 1 world 16.5 -5.5 0.4
up 1

# Potatoes are seen only when they are pulled out.
down 1 "Potato seeds"
move 1 world 8.6 -3.6 0.3
wait 0.6
move 1 world 6 -5.5 0.2
up 1
down 1 "Can"
move 1 world 7.2 -3.4 0.6
wait 3
expect "Patch/Soil" state HasProduce true
move 1 world 16.5 -5.5 0.4
up 1
drag "Potato" "Basket"
expect "Potato" in "Basket"

expect everything rests
monkey 60
expect everything rests
