# Zibbo takes the comet into space, by day and by night. With a window, pictures are left in out/crater.
goto "Crater"
shot out/crater/01-first.png optional
expect "Zibbo" on "Comet"
drag "Xiulan" "Comet/Right seat"
expect "Xiulan" on "Comet"
expect "Comet stand/Printer" state Active false

# In flight the button takes no tap.
tap "Launch button"
wait 1
tap "Launch button"
expect "Launch button" state IsOn true
wait 1
shot out/crater/02-climb.png optional
expect "Couch" state AreHandsUp true
expect "Comet" state CometCrater.State MovingDown
expect "Comet stand/Screen" state HasTexture true
expect "Saucer stand/Printer" state Active false
expect "Comet" state CometCrater.State MovingBackUp
wait 0.25
shot out/crater/03-crash.png optional
expect "Comet" state CometCrater.State None
expect "Launch button" state IsOn false
tap "Comet stand/Printer"
expect "Photo" state HasTexture true
wait 1
shot out/crater/04-photo.png optional

# A flight that is cut short goes on where it was, and brings its riders home.
night
wait 3
tap "Launch button"
wait 2.8
restart
goto "Crater"
expect "Comet" state CometCrater.State MovingUp
tap "Launch button"
expect "Launch button" state IsOn true
wait 3
expect "Comet" state CometCrater.State MovingBackUp
expect "Comet" state CometCrater.State None
expect "Launch button" state IsOn false
expect "Xiulan" on "Comet"
expect "Zibbo" on "Comet"
tap "Comet stand/Printer"
wait 2
shot out/crater/05-night.png optional
expect everything rests
