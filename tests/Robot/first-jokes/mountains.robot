# What a child puts together first in each place of the mountains, and what comes of it.
goto "IceRink"
drag "Seal's ball" "Seal pup"
expect "Seal's ball" on "Seal pup"
tap "Snowman"
expect "Snowman" state IsInTapMode true
drag "Red stick" world 15.5 -4.6 0.2
expect "Blue fans" state IsInTapMode true

# The dog rides the snow tube off the jump, and the mountain answers the goat's alphorn.
goto "SkiSlope"
drag "Snow tube" world 12.3 -0.2
expect "Piste" state IsAnybodyFlying true
expect "Piste" state IsAnybodyFlying false
expect "Dog" on "Snow tube"
tap "Goat"
wait 1.5
expect "Echo peak" state IsInTapMode true

# The ringed giant whirls its hoop, and both visitors have their picture taken on the comet.
goto "Crater"
tap "Far giant"
expect "Far giant" state IsInTapMode true
drag "Oolu" "Comet/Right seat"
expect "Oolu" on "Comet"
tap "Launch button"
wait 2
expect "Comet" state CometCrater.State MovingDown
expect "Comet stand/Screen" state HasTexture true
