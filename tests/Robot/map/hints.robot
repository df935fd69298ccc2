# The first visit has no shelf button. It comes on the second, and the record button on the third.
hints on
goto "Home"
expect "Shelf corner" state IsHidden true

# The little scene plays before the room takes touches.
goto "TryHints"
expect "Red controller" held by "Mina"
expect "Blue controller" held by "Finn"
expect "Hints" state IsRunning false
expect "Television/Player" state IsOn true
expect "Record button" state Active false
shelf open
shelf close
tap "Back button"
expect place "GlobalMap"

goto "TryHints"
expect "Record button" state Active true
