# The bag check and the office. With a window, it leaves pictures in out/town-hall.
goto "TownHall"

# A suitcase rides through the owl, also over a restart.
drag "Checked case" world 34 -4.9
drag "Red suitcase" world 28.5 -2.2
expect "Bag check/Belt" state IsXRayScannerActive true
wait 1.1
shot out/town-hall/10-x-ray.png optional
restart
goto "TownHall"
wait 3
expect "Bag check/Belt" state IsMoving false
expect "Alarm/Shown" state Active false
expect "Red suitcase" on "Bag check"

# The cat is copied, and keeps the lid open.
tap "Copier/Lid"
wait 0.5
expect "Copier/Lid" state IsOn true
tap "Copier"
wait 0.8
shot out/town-hall/11-copier.png optional
expect "Copy of a pet" exists
drag "Office cat" world 42 -4.9
drag "Osvald" "Copier/Glass" 1.5
drag "Cottage print" "Copier/Glass"
expect "Osvald" on "Copier"
tap "Copier"
expect "Copy of a face" exists
wait 1
shot out/town-hall/12-face.png optional
drag "Osvald" world 52.2 -4.6

# The shredder takes paper and food.
drag "Copy of a face" "Shredder"
expect "Copy of a face" missing
wait 0.6
shot out/town-hall/13-shredder.png optional
drag "Osvald's find" "Shredder" 1
expect "Opening/Food" state IsPlaying true
tap "Fan/Cord"
expect "Fan" state IsOn true

# The printer prints the computer's page; a restart in mid-print leaves it working.
tap "Print button"
restart
goto "TownHall"
tap "Computer"
tap "Computer"
tap "Print button"
wait 0.9
shot out/town-hall/14-printer.png optional
expect "Rosette print" exists
wait 1
tap "Rosette print"
expect "Rosette print" state IsOn true

# Duck, frog, bell is not enough for the mayor's desk; duck, frog, frog, bell is.
tap "Duck button"
tap "Frog button"
tap "Bell button"
wait 0.5
expect "Left drawer" state IsOn false
tap "Duck button"
tap "Frog button"
tap "Frog button"
tap "Bell button"
expect "Left drawer" state IsOn true
wait 0.5
shot out/town-hall/15-desk.png optional
restart
goto "TownHall"
expect "Mayor's desk/Gems" state CurrentFrame 4
drag "Chain of office" "Osvald/MaskSpot"
expect "Chain of office" on "Osvald"
drag "Doorkeeper's cap" world 50 -4.9
drag "Mayor's hat" "Osvald/HatSpot"
expect "Mayor's hat" on "Osvald"
tap "Mayor's desk/Knob"
expect "Right drawer" state IsOn false
wait 1
shot out/town-hall/16-mayor.png optional
expect everything rests
