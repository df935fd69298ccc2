# Each germ food is cured by the medicine of its colour; Dalbo hates raisins; the beast gives food back.
goto "TryHealth"
drag "Spotty apple" "Mina/MouthMiddle"
expect "Mina" state IsSick true
drag "Red medicine" "Mina/MouthMiddle"
expect "Mina" state IsSick false
drag "Dizzy toadstool" "Bruno/MouthMiddle"
expect "Bruno" state IsSick true
drag "Violet medicine" "Bruno/MouthMiddle"
expect "Bruno" state IsSick false
drag "Sniffly cheese" "Yuki/MouthMiddle"
expect "Yuki" state IsSick true
drag "Yellow medicine" "Yuki/MouthMiddle"
expect "Yuki" state IsSick false
drag "Shivery lolly" "Dalbo/MouthMiddle"
expect "Dalbo" state IsSick true
drag "Blue medicine" "Dalbo/MouthMiddle"
expect "Dalbo" state IsSick false
drag "Hiccup jelly" "Pip/MouthMiddle"
expect "Pip" state IsSick true
drag "Pink medicine" "Pip/MouthMiddle"
expect "Pip" state IsSick false
drag "Windy beans" "Beagle/MouthMiddle"
expect "Beagle" state IsSick true
drag "Green medicine" "Beagle/MouthMiddle"
expect "Beagle" state IsSick false
drag "Fever pepper" "Mina/MouthMiddle"
expect "Mina" state IsSick true
drag "Orange medicine" "Mina/MouthMiddle"
expect "Mina" state IsSick false

drag "Raisins" "Dalbo/MouthMiddle"
expect "Dalbo/Face" state Expression Angry
drag "Clown nose" "Yuki/MaskSpot"
expect "Yuki/MaskSpot" state CurrentMask "Clown nose"
drag "Hand bell" "Dalbo"
expect "Hand bell/Body" state IsPlaying true

drag "Cupcake" "Beast/MouthMiddle"
expect "Lilac bundle" exists
wait 1
tap "Lilac bundle"
expect "Cupcake" on "Floor"
expect everything rests
