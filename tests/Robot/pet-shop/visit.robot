# A visit to the pet shop. With a window, pictures are left in out/pet-shop.
goto "PetShop"

# The feeder's buttons share their pause of half a second.
tap "Star button"
tap "Moon button"
expect "Whale" state PushCount 1
wait 0.5
tap "Flower button"
expect "Whale" state PushCount 2
wait 0.6
shot out/pet-shop/1-feeding.png optional
drag "Diver" world 7.5 -1.2
expect "Diver" on "Aquarium"
drag "Tuxedo cat" "Den"
expect "Tuxedo cat" state IsAsleep true
expect "Cat tree/Toy" moves

tap "Bell"
expect "Parrot" state IsInTapMode true
drag "Tomasz's seed stick" "Parrot/MouthMiddle"
expect "Tomasz's seed stick" missing
drag "Silver cat" "Litter tray"
expect "Silver cat" state SittingOnToilet true
drag "Pink bow" "Hamster/HatSpot"
expect "Pink bow" on "Hamster"
drag "Red lead" "Dachshund"
drag "Dachshund" world 30 -4.5
expect "Red lead" on "Dachshund"
drag "Hamster" "Carrier"
expect "Hamster" in "Carrier"

tap "Treat machine"
expect "Rainbow treat" exists
wait 1
shot out/pet-shop/2-treat.png optional
drag "Rainbow treat" "Chameleon/MouthMiddle"
expect "Chameleon" state IsRainbow true
drag "Bird" "Cage"
expect "Bird" in "Cage"
drag "Dachshund" "Doughnut bed" 1.5
drag "Owlet" "Scales/Top" 1.5
expect "Owlet" on "Scales"

# Mud, and three ways to be rid of it.
expect "Dalmatian" state IsDirty true
drag "Dalmatian" "Shower/Top" 1.5
tap "Shower"
expect "Dalmatian" state IsDirty false
tap "Dryer"
expect "Dryer" state IsOn true
wait 1
shot out/pet-shop/3-washing.png optional
drag "Corgi" "Mud" 1.5
drag "Corgi" "Tub" 1.5
expect "Corgi" state IsDirty false
drag "Rabbit" "Mud" 1.5
drag "Rabbit" world 57.6 -4.9 1
expect "Rabbit" state IsDirty true
down 1 "Noemi's brush"
move 1 "Rabbit" 1
repeat 4
  move 1 world 57.2 -4.7 0.3
  move 1 world 58 -4.7 0.3
end
up 1
expect "Rabbit" state IsDirty false
drag "Rabbit" "Hoop/Step"
expect "Rabbit" on "Hoop"
tap "Nesting box"
wait 0.3
shot out/pet-shop/4-yard.png optional
drag "Poodle" "Pet toilet" 1.5
expect "Poodle" state SittingOnToilet true
night
wait 3
shot out/pet-shop/5-night.png optional

restart
goto "PetShop"
expect "Diver" on "Aquarium"
expect "Hamster" in "Carrier"
expect "Chameleon" state IsRainbow true
expect "Shower" state IsTurnedOn true
expect "Dachshund" state IsAsleep true
expect everything rests
drag "Goldfish" world 4 -1
wait 1
shot out/pet-shop/6-again.png optional
