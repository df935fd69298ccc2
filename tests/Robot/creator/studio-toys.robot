# The muddler, the disguises and the photo corner, with a restart while a drum rolls.
goto "CharacterCreatorLocation"
drag "Robot's leg block" "Bench"
expect "Robot's leg block" on "Bench"
drag "Oil can" "Bin/Opening"
expect "Oil can" missing

tap "Muddler/Head drum"
expect "Muddler/Head drum" state StepTappable.CurrentFrame 9
tap "Muddler/Head drum"
expect "Muddler/Head drum" state StepTappable.CurrentFrame 0
drag "Rainbow wig" "Jun/HatSpot"
drag "False trunk" "Left dummy/MaskSpot"
tap "Muddler/Leg drum"
restart
goto "CharacterCreatorLocation"
expect "Muddler/Head drum" state StepTappable.CurrentFrame 0
expect "Muddler/Leg drum" state StepTappable.CurrentFrame 6
expect "Rainbow wig" on "Jun"
expect "False trunk" on "Left dummy"

drag "Doodle" "Sofa/Right seat"
tap "Bellows camera"
expect "Stand/Screen" state HasTexture true
wait 0.5
tap "Stand/Printer"
expect "Photo" state HasTexture true
shot out/studio-photo.png optional
wait 1
expect everything rests
