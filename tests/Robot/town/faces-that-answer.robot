# Whoever has a big face wakes, laughs or burps at a tap.
goto "Forest"
tap "Fox's face"
expect "Fox's face/Body" state CurrentFrame 2
goto "HauntedHouse"
tap "Slime machine/Mouth"
expect "Slime machine/Mouth" state CurrentFrame 2
expect "Slime machine/Mouth" state CurrentFrame 0
tap "Elevator/Front/Eyes"
expect "Elevator/Front/Eyes" state CurrentFrame 1
goto "ToyHouse"
tap "Castle/Face"
expect "Castle/Face" state CurrentFrame 2
goto "TreeHouse"
tap "Bee/Face"
expect "Bee/Face" state CurrentFrame 1
goto "FoodFactory"
tap "Jumbo/Glass"
expect "Jumbo/Whisk" moves
goto "School"
tap "Art bin"
expect "Art bin/Can" moves
goto "Hospital"
tap "Cold store/Face"
expect "Cold store/Face" state IsInTapMode true
tap "Snack machine/Face"
expect "Snack machine/Face" state IsInTapMode true
goto "MallRoof"
tap "Mole game/Star"
expect "Right mole" state IsInTapMode true
