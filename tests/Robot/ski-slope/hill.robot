# Sanna flies off the jump, and rides the lift up again. With a window, pictures are left in out/ski.
goto "SkiSlope"
expect "Sanna" on "Red skis"
expect "Anselm" on "Chair 2"
shot out/ski/01-first.png optional

# What is let go behind her makes way on the slope, and is seen.
drag "Summit flask" world 24.2 -3
expect "Summit flask" on "Piste"
expect "Summit flask" at 23.5 -3.4
drag "Summit flask" world 1.9 1.5

drag "Red skis" world 12.3 -0.2
expect "Piste" state SkierCount 1
wait 0.3
shot out/ski/02-running.png optional
expect "Piste" state IsAnybodyFlying true
wait 0.35
shot out/ski/03-flying.png optional
expect "Piste" state IsAnybodyFlying false
shot out/ski/04-landing.png optional
expect "Piste" state SkierCount 0
expect "Red skis" not on "Piste"
expect "Sanna" on "Red skis"
expect everything rests

# A flag is no skier. A sledge that is saved in mid-air is found on the snow, and stays there.
drag "Lower flag" world 13.5 0
wait 1
expect "Lower flag" on "Piste"
expect "Piste" state SkierCount 0
drag "Snow tube" world 12.3 -0.2
expect "Piste" state IsAnybodyFlying true
wait 0.3
restart
goto "SkiSlope"
expect "Snow tube" on "Piste"
expect "Dog" on "Snow tube"
expect "Piste" state SkierCount 0

tap "Snow cannon"
tap "Mammoth"
wait 0.6
shot out/ski/05-mammoth.png optional

# A stopped lift stays stopped, with its rider, and either lever starts it.
tap "Valley lever"
expect "Lift" state IsRunning false
expect "Summit lever" state Tappable.IsOn false
drag "Sanna" "Chair 1"
expect "Sanna" on "Chair 1"
restart
goto "SkiSlope"
wait 0.5
expect "Lift" state IsRunning false
expect "Sanna" on "Chair 1"
tap "Summit lever"
expect "Sanna" moves
tap "Goat"
tap "Marmot"
wait 0.2
shot out/ski/06-summit.png optional

# Nearly at the brink, a snow tube waits on the summit. Half over it, a sledge runs.
drag "Snow tube" world 6.6 1.5
expect "Snow tube" on "Summit"
expect "Snow tube" at 5.88 1.5
drag "Rocket sledge" world 7.3 1.45
expect "Piste" state SkierCount 1
wait 4
tap "Rocket sledge"
drag "Rocket sledge" world 8.6 2
expect "Piste" state IsAnybodyFlying true
expect "Piste" state SkierCount 0
expect everything rests

drag "Snowman's chest" "Snowman's base"
drag "Snowman's head" "Snowman's chest"
expect "Snowman's head" on "Snowman's chest"
night
wait 3
shot out/ski/07-night.png optional
