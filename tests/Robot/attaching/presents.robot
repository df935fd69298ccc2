# Wrapping, freezing and unwrapping; the popper, the magic hat, the burner and the folding stand.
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
expect "Glass" state IsBoiling true
tap "Burner"
tap "Burner"
expect "Glass" state IsBoiling false

# Folded up, the stand won't unfold under a load: that hops.
tap "Folding stand"
drag "Pear" "Folding stand"
expect "Pear" on "Folding stand"

restart
goto "TryAttaching"
tap "Folding stand"
expect "Pear" moves
expect "Folding stand" state CurrentFrame 1
wait 1.5
drag "Pear" world 25 -5.5
tap "Folding stand"
expect "Folding stand" state CurrentFrame 0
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
expect everything rests
