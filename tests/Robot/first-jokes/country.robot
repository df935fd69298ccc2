# What waits to be put together in each place's first view, and what comes of it.

# The octopus washes the muddy foal, and it gets muddy again in the pig's puddle.
goto "Stable"
expect "Foal" state IsDirty true
tap "Octopus"
expect "Foal" state IsDirty false
tap "Octopus"
drag "Foal" "Mud" 1.5
expect "Foal" state IsDirty true
drag "Freya" "Swing/Ropes/Seat"
expect "Freya" on "Swing"

# A bird comes to each thing that hangs on its twig.
goto "TreeHouse"
expect "Birds' tree/Blue bird" state IsOn true
drag "Bare box" "Birds' tree/Left twig"
expect "Birds' tree/Yellow bird" state IsOn true
drag "Blue box" "Trestle"
expect "Birds' tree/Blue bird" state IsOn false

# The hedgehog sails in the bark boat, and the snoring giant sneezes.
goto "Forest"
expect "Hedgehog" in "Boat"
drag "Boat" world 28.6 -5.2
expect "Hedgehog" in "Boat"
expect "Boat" on "Pond"
tap "Waterfall/Nose"
expect "Waterfall/Sneeze" state IsPlaying true

# Flour beside the waiting tomato makes a pizza that smiles.
goto "FoodFactory"
drag "Delivered flour" "Jumbo/Zone"
tap "Next recipe"
tap "Jumbo/Make"
wait 4
expect "Smiling pizza" on "Line"

# A slime that is let go on a face runs down it. The count's throne spreads its wings, and folds them when he gets up.
goto "HauntedHouse"
drag "Runaway slime" "Ottoline/MaskSpot"
expect "Runaway slime" state Shape SmearedOnFace
expect "Count Casimir" on "Throne"
expect "Throne/Wings" state IsOn true
drag "Count Casimir" "Left chair"
expect "Throne/Wings" state IsOn false

# The spirit board calls up a puppy for whoever brings its pointer.
goto "HauntedAttic"
drag "Pointer" "Spirit board/Heart"
tap "Spirit board"
expect "Ghost puppy" state Active true
expect "Spirit board" state IsHideTransformHidden false

# Klotz puts the sail and the nutshell together.
goto "ToyHouse"
drag "Odd nutshell" "Klotz"
expect "Made boat" state Active true

# The spider gets a bow for the sock on the counter.
goto "WorldStorage"
drag "Packed sock" "Leg 6/Foot"
expect "Leg 6/Bow" state Active true
