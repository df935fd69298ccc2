# The case of the bitten cake. With a window, it leaves pictures in out/town-hall.
goto "TownHall"
tap "Left court lamp"

# Red, and blue during the gavel: the blue verdict counts, and the lamps come back as they were.
tap "Red button"
expect "Red lamp" state IsOn true
expect "Right court lamp" state IsOn false
wait 0.5
shot out/town-hall/20-gavel.png optional
tap "Blue button"
expect "Red lamp" state IsOn false
expect "Blue lamp" state IsOn true
expect "Court screen/Screen" state Showing "Films/Not guilty"
wait 0.8
shot out/town-hall/21-not-guilty.png optional
wait 2
expect "Court screen/Screen" state Showing "Films/Scales"
expect "Blue lamp" state IsOn false
expect "Right court lamp" state IsOn true
expect "Left court lamp" state IsOn false

# A restart in the dark of a verdict.
night
wait 3
tap "Red button"
expect "Court screen/Screen" state Showing "Films/Guilty"
wait 1.9
shot out/town-hall/22-guilty.png optional
restart
goto "TownHall"
expect "Red lamp" state IsOn false
expect "Red beam" state Active false
expect "Right court lamp" state IsOn true

# Behind the curtain there is no film. A press in the last seconds begins the five anew.
tap "Red button"
tap "Court screen"
wait 3.5
tap "Blue button"
wait 4.5
expect "Blue lamp" state IsOn true
shot out/town-hall/23-curtain.png optional
wait 0.6
expect "Judge's bench" state Phase Idle
expect "Right court lamp" state IsOn true
tap "Court screen"
expect "Court screen/Screen" state Showing "Films/Scales"
expect "Court screen/Screen" state IsPlaying true

# The suspect eats the evidence.
drag "Bitten cake" "Suspect/Mouth"
expect "Bitten cake" missing
drag "Honora" "Dock"
expect "Honora" on "Dock"
