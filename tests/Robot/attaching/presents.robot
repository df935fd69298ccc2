# Wrapping, freezing and unwrapping; the popper, the magic hat and the burner.
goto "TryAttaching"
drag "Teddy" "Wrapping table"
expect "Teddy" state Active false
drag "Fish" "Frost plate"
expect "Ice block" on "Frost plate"
tap "Ice block"
wait 0.3
expect "Ice block" on "Frost plate"
tap "Party popper"
expect "Party popper" missing
wait 0.2

drag "Bunny" "Magic hat"
expect "Bunny" in "Magic hat"
expect "Magic hat" state IsHidden true

# One of two is taken out again: the cloth doesn't stay over the other.
drag "Pear" "Magic hat"
expect "Pear" in "Magic hat"
drag "Pear" world 25 -5.5
wait 1
expect "Magic hat" state IsHidden true
tap "Burner"
expect "Burner" state CurrentFrame 1
drag "Glass" "Burner"
expect "Glass" on "Burner"
expect "Burner" state StepTappable.MyEnabled false

restart
goto "TryAttaching"
expect "Magic hat" state IsHidden true
expect "Party popper" exists
drag "Ice block" world 24 -5.3
wait 1
tap "Ice block"
expect "Fish" on "Floor"
tap "Pet carton"
expect "Cat" on "Floor"
tap "Present"
expect "Ball" on "Floor"
expect "Duck" on "Floor"
drag "Bunny" world 26.4 -5.4
expect "Magic hat" state IsHidden false
drag "Glass" "Wheelie bin"
expect "Glass" missing
expect "Burner" state StepTappable.MyEnabled true
expect everything rests
