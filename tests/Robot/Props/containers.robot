# Boxes take things in, keep them when carried, and give them back.
goto "Yard"
drag "Lemon" "Basket" 0.4
expect "Lemon" in "Basket"
drag "Basket" "Carton" 0.4          # too wide
wait 1
expect "Basket" not in "Carton"
drag "Basket" world 46.5 -4.6
expect "Basket" at 46.5 -4.6
expect "Lemon" in "Basket"
drag "Lemon" world 55 -5.55
expect "Lemon" at 55 -5.55
expect "Basket" state HasContent false

# A bucket holds two.
drag "Lemon" "Bucket" 0.4
expect "Lemon" in "Bucket"
drag "Tomato" "Bucket" 0.4
expect "Tomato" in "Bucket"
drag "Strawberry" "Bucket" 0.4
expect "Tomato" state TouchBusy true
expect "Tomato" state TouchBusy false
expect "Strawberry" not in "Bucket"

# Under a lid all is out of reach, also what is in a bucket in there.
expect "Dinosaur" state Active false
tap "Toy box"
expect "Dinosaur" state Active true
drag "Bucket" "Toy box" 0.4
expect "Bucket" in "Toy box"
tap "Toy box"
expect "Lemon" state Active false

# What is dropped on the shut box stands on its lid, and keeps it shut.
drag "Duck" "Toy box/Body/Top" 0.4
expect "Duck" on "Toy box"
expect "Duck" not in "Toy box"
tap "Toy box"
wait 0.5
expect "Toy box" state IsOn false
drag "Duck" world 61 -5.55
tap "Toy box"
expect "Lemon" state Active true
expect "Lemon" in "Bucket"

# A radio is not heard through the lid.
tap "Radio"
drag "Radio" "Toy box" 0.4
expect "Radio" in "Toy box"
tap "Toy box"
expect "Radio" state OnSoundLoop.IsPlaying false
tap "Toy box"
expect "Radio" state OnSoundLoop.IsPlaying true

# A chute keeps nothing, and the paper bin takes no toys.
drag "Maraca" "Chute" 0.4
expect "Maraca" at 62.8 -4.2
expect "Maraca" on "Floor"
expect "Chute" state HasContent false
drag "Duck" "Paper bin" 0.6
wait 1
expect "Duck" not in "Paper bin"
