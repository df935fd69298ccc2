# The sewing machine runs on over a restart; the washing machine stops for every save.
goto "MallFashion"
tap "Sewing machine"
expect "Needle bar/Needle" moves

drag "Heart sock" "Washing machine/Drum"
drag "Drying shirt" "Washing machine/Drum"
expect "Heart sock" in "Washing machine"
wait 1
shot out/fashion-loaded.png optional
tap "Washing machine"
expect "Washing machine" state IsShaking true
expect "Drum" state Active false
drag "Striped sock" world 49.1 -1.9
wait 1
expect "Striped sock" not in "Washing machine"
shot out/fashion-washing.png optional
tap "Washing machine"
wait 0.5
shot out/fashion-washed.png optional
expect "Drum" state Node.ScaleX 1
drag "Heart sock" "Drying line/Third peg"

tap "Washing machine"
wait 0.3
restart
goto "MallFashion"
expect "Washing machine" state IsOn false
expect "Drying shirt" in "Washing machine"
expect "Heart sock" on "Drying line"
expect "Needle bar/Needle" moves
drag "Drying shirt" "Kwame/ClothingSpot"
drag "Striped sock" "Washing machine/Drum"
expect "Striped sock" in "Washing machine"
tap "Sewing machine"
wait 0.5
expect "Sewing machine" state IsOn false
drag "Soap flakes" "Bin"
expect "Soap flakes" missing
expect everything rests
