# The hippo's teeth are brushed, and everybody is x-rayed.
goto "Hospital"

# The lower teeth, and a restart with the brush in the mouth: foam is not saved.
down 1 "Giant toothbrush"
move 1 world 26.2 -3.5 0.3
move 1 world 23 -3.5 0.8
expect "Hippo" state BrushPhase Brushing
expect "Hippo" state BrushedTeeth 4
expect "Hippo/Tongue" state IsOn false
shot out/hospital/10-brushing.png optional
restart
goto "Hospital"
expect "Hippo" state BrushedTeeth 0

# All eight.
drag "Giant toothbrush" world 22.5 -5
down 1 "Giant toothbrush"
move 1 world 22.8 -3.4 0.3
move 1 world 26.4 -3.4 0.6
move 1 world 26.4 -1.2 0.3
move 1 world 22.8 -1.2 0.6
expect "Hippo/Tongue" state IsOn true
move 1 world 22.3 -4.9 0.3
up 1
expect "Hippo" state BrushPhase None
wait 0.3
shot out/hospital/11-clean.png optional

# Without a patient the button does nothing.
tap "X-ray/Button"
wait 0.3
expect "X-ray/Big screen" state IsOn false
drag "Emil" "X-ray/Seat" 3
expect "X-ray/Light" state Active true
tap "X-ray/Button"
expect "X-ray/Big screen" state IsOn true
expect "X-ray" state ShownSet Kid
expect "X-ray" state ShownFrame 1
wait 0.2
shot out/hospital/12-xray.png optional
wait 0.5
tap "X-ray/Button"
restart
goto "Hospital"
expect "Hippo/Tongue" state IsOn false
expect "X-ray" state ShownSet Kid
expect "X-ray" state ShownFrame 2
expect "X-ray/Light" state Active true

# The electric brush buzzes in a hand, also after a restart, and nowhere else.
drag "Electric toothbrush" "Emil"
expect "Electric toothbrush" state IsShaking true
restart
goto "Hospital"
expect "Electric toothbrush" state IsShaking true
down 1 "Electric toothbrush"
move 1 world 30 -4 0.3
shot out/hospital/13-restarted.png optional
expect "Electric toothbrush" state IsShaking true
up 1
expect "Electric toothbrush" state IsShaking false
drag "Emil" world 28.6 -4.9
expect "X-ray/Light" state Active false
expect everything rests
