# Oolu rides the saucer, which runs on over a restart and stays where it is stopped.
goto "Crater"
drag "Oolu" "Saucer/Left seat"
drag "Zibbo" "Saucer/Right seat"
expect "Oolu" on "Saucer"
tap "Saucer desk/Play"
wait 1.5
expect "Saucer stand/Printer" state Active false
expect "Saucer stand/Screen" state HasTexture true
expect "Comet stand/Printer" state Active false

down 1 "Saucer desk/Handle"
move 1 world 38 0 0.2
up 1
expect "Saucer desk/Lever" state SliderValue 1
expect "Saucer" state AreHandsUp true
scroll -0.4
shot out/crater/06-saucer.png optional

restart
goto "Crater"
expect "Saucer ride" state UfoRide.IsRunning true
expect "Saucer ride/Arm" moves
tap "Saucer desk/Pause"
wait 2.1
expect "Saucer ride" state UfoRide.IsRunning false
expect "Saucer desk/Play" state IsOn false
expect "Oolu" on "Saucer"
tap "Saucer stand/Printer"
expect "Photo" state HasTexture true
wait 1
shot out/crater/07-saucer-photo.png optional
expect everything rests
