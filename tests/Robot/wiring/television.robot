goto "Home"
expect "Television/Screen" state Showing none

# The disc that lies in the player plays, and shows again when the player is off.
tap "Television/Button"
expect "Television/Screen" state Showing Films/Sneeze
expect "Elephant disc" state TouchBusy true
tap "Television/Button"
expect "Television/Screen" state Showing none
drag "Elephant disc" "Television/Top"

# On without a disc is static, also after a restart.
tap "Television/Button"
expect "Television/Screen" state Showing TvAnimations/static
restart
goto "Home"
expect "Television/Screen" state Showing TvAnimations/static
tap "Television/Button"

# A disc turns the player on, and a second one pushes it out.
drag "Cat disc" "Television/Player"
expect "Television/Player" state IsOn true
expect "Television/Screen" state Showing Films/Pancake
drag "Frog disc" "Television/Player"
expect "Television/Screen" state Showing Films/Frog
expect "Cat disc" on "TV stand"
drag "Cat disc" "Television/Top"
expect "Cat disc" on "Television"

# The programme and a game both give way to the disc again.
tap "Television/Screen"
expect "Television/Screen" state Showing Films/Fish
tap "Television/Screen"
expect "Television/Screen" state Showing Films/Frog
tap "Red controller"
expect "Television/Screen" state Showing "Films/Red player"
wait 2
expect "Television/Screen" state Showing Films/Frog

restart
goto "Home"
expect "Television/Screen" state Showing Films/Frog
expect "Frog disc" state TouchBusy true
tap "Television/Button"
restart
goto "Home"
wait 1
expect "Television/Screen" state Showing none
expect "Television/Player" state ContainedDvd "Frog disc"
expect "Frog disc" state TouchBusy false

# A game on a dark screen leaves it dark.
tap "Blue controller"
expect "Television/Screen" state Showing "Films/Blue player"
wait 2
expect "Television/Screen" state Showing none
expect everything rests
