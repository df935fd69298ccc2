# The spider gets her socks back, and the barn's oddments are tried on. With a window, pictures are left in out/barn.
goto "WorldStorage"
shot out/barn/1-first.png optional

# A wrong sock hangs, but earns no bow; and the present is out of reach.
drag "Packed sock" "Leg 2/Foot"
expect "Packed sock" on "Leg 2"
expect "Leg 2/Bow" state Active false
drag "Packed sock" "Leg 6/Foot"
expect "Leg 6/Bow" state Active true
drag "Hen's sock" "Leg 8/Foot"
drag "Boxed sock" "Leg 2/Foot"
tap "Basket/Guard"
restart
goto "WorldStorage"
expect "Leg 8/Bow" state Active true
expect "Basket/Wool" state IsOn false

# Quitting during her dance does not cost the present, and nor does taking a sock back.
drag "Wheeled sock" "Leg 4/Foot"
wait 0.5
expect "Leg 1/Body" moves
restart
goto "WorldStorage"
expect "Basket/Wool" state IsOn true
drag "Packed sock" "Lost property"
expect "Leg 6/Bow" state Active false
drag "Spider hat" "Hazel/HatSpot"
expect "Spider hat" on "Hazel"

tap "Drawers/Heart"
wait 0.5
drag "Mitten" "Leg 6/Foot"
expect "Mitten" on "Leg 6"
drag "Magnifier" "Hazel/MaskSpot"
expect "Magnifier" on "Hazel/MaskSpot"
drag "Woolly scarf" "Hazel/MaskSpot"
expect "Woolly scarf" on "Hazel/MaskSpot"
drag "Hazel" "Hayloft/Rung"
expect "Hazel" on "Hayloft/Rung"
shot out/barn/2-dressed.png optional

tap "Brown suitcase"
wait 1
drag "Old trophy" "Gate bale"
tap "Mouse hole"
tap "Gramophone"
scroll -0.4
scroll -0.4
wait 1
tap 0.96 0.5
wait 1.5
restart
goto "WorldStorage"
expect "Gate" state IsOn true
expect "Old trophy" on "Gate bale"
expect "Basket/Wool" state IsOn true
expect everything rests
