goto "TryWires"

tap "Lever"
expect "Barrier/Bar" state IsOn true
expect "Fountain" state IsTurnedOn true
expect "Gate lamp" state IsOn true
expect "Tally" state StepTappable.CurrentFrame 1

# Either button holds the hatch open, and a tap on the hatch does nothing.
tap "In button"
tap "Out button"
tap "In button"
tap "Hatch/Door"
wait 0.5
expect "Hatch" state IsOn true

tap "Left lever"
wait 0.5
expect "Stars" state IsOn false
tap "Right lever"
expect "Stars" state IsOn true

tap "Bell"
expect "Duck" state IsInTapMode true

drag "Battery" "Socket/Hook"
expect "Fan" state IsOn true
tap "Fan/Cord"
expect "Fan" state IsOn false
expect "Fan/Body" state IsPlaying false
tap "Fan/Cord"
expect "Fan/Body" state IsPlaying true

# The umbrella opens on the spot, and not at all in a narrow basket.
tap "Umbrella"
wait 1
expect "Umbrella" state IsOn true
expect "Umbrella" at 10.3 -3
expect "Umbrella" on "Table"
tap "Umbrella"
drag "Umbrella" "Basket/Inside"
expect "Umbrella" in "Basket"
wait 0.5
tap "Umbrella"
wait 0.5
expect "Umbrella" state IsOn false

tap "Jukebox"
expect "Left disco lamp" state IsOn true
wait 2
expect "Left disco lamp" state IsOn false
expect "Jukebox" state CurrentAnimationIndex 1

tap "Home flag"
expect "Home flag" state StepTappable.CurrentFrame 3
tap "Scoreboard/Less"
expect "Scoreboard" state Count 99
repeat 10
  tap "Scoreboard/More"
end
expect "Scoreboard" state Count 9
tap "Scoreboard/More"
expect "Scoreboard" state Count 10
repeat 32
  tap "Scoreboard/More"
end

drag "Lantern" "Mina"
expect "Lantern" state IsOn true
tap "Lantern"
wait 0.3
expect "Lantern" state IsOn true
drag "Mina" "Throne"
expect "Throne lamp" state IsOn true

restart
goto "TryWires"
wait 1
expect "Scoreboard" state Count 42
expect "Scoreboard/Tens" state CurrentFrame 4
expect "Home flag" state StepTappable.CurrentFrame 3
expect "Tally" state StepTappable.CurrentFrame 1
expect "Hatch" state IsOn true
expect "Stars" state IsOn true
expect "Fan/Body" state IsPlaying true
expect "Throne lamp" state IsOn true
drag "Lantern" world 23 -5.3
expect "Lantern" state IsOn false
drag "Battery" world 14.4 -5
expect "Fan" state IsOn false
tap "Lever"
expect "Barrier/Bar" state IsOn false
expect "Fountain" state IsTurnedOn false
