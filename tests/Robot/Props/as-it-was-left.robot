goto "Yard"
tap "Toy box"
drag "Lemon" "Bucket" 0.4
expect "Lemon" in "Bucket"
drag "Bucket" "Toy box" 0.4
expect "Bucket" in "Toy box"
tap "Toy box"
drag "Blue plate" "Red plate" 0.4
expect "Blue plate" in "Red plate"
tap "Drawers/Body/Upper drawer"
tap "Fridge/Body/Door"
tap "Cabinet"
tap "Switch"
tap "Floor lamp"
tap "Radio"
tap "Window"
tap "Cake"
tap "Cake"
drag "Picture" world 45 4.2

# Twice, since the second save is made from what the first one loaded.
repeat 2
restart
goto "Yard"
expect "Toy box" state IsOn false
expect "Lemon" state Active false
expect "Blue plate" in "Red plate"
expect "Spoon" state Active true
expect "Fridge/Body/Door" state CurrentFrame 4
expect "Cheese" on "Fridge"
expect "Cabinet/Body/Door" at 53.16 -0.6
expect "Ceiling lamp" state IsTurnedOn true
expect "Floor lamp" state IsTurnedOn true
expect "Radio" state OnSoundLoop.IsPlaying true
expect "Window/Body" state CurrentFrame 0
expect "Cake/Body" state CurrentFrame 2
expect "Picture" at 49 4.2
expect "Egg" state TouchBusy true
end

# The bucket that was loaded out of sight knows what it holds, and the picture still knows its limits.
tap "Toy box"
expect "Lemon" state Active true
expect "Bucket" state HasContent true
drag "Lemon" world 55 -5.55
expect "Bucket" state HasContent false
drag "Picture" world 57 4.2
expect "Picture" at 53 4.2
