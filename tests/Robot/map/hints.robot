# On the first visit the shelf's button is flat and the record button is away, and two people sit down to play.
hints on
goto "Home"
expect "Shelf corner" state LocalScaleY 0

goto "TryHints"
expect "Red controller" held by "Mina"
wait 4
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

# Leaving in the middle of the scene frees the touches.
goto "Home"
shelf open
