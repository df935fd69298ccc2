# Morwenna takes Keanu out to sea, and they haul the creel. With a window, pictures are left in out/harbour.
goto "Harbour"
# A swipe that begins in the air beside the boat scrolls on over it.
wait 1
down 1 world 46 0.8
move 1 world 45.2 0.8 0.2
move 1 world 45 -3.3 0.5
up 1
wait 1
expect "Boat" at 41.3 -3.6

expect "Morwenna" on "Boat"
drag "Keanu" "Boat/Deck"
expect "Keanu" on "Boat"
# Who finds the deck full swims.
shelf take "Bruno" world 37.8 -4.6
expect "Bruno" state Water.IsFloating true
shelf put "Bruno"
shelf close
tap "Boat horn"
tap "Helm"
tap "Morwenna's walkie-talkie"
expect "Keeper's walkie-talkie" state IsInTapMode true

down 1 world 41.3 -3.8
move 1 0.95 0.8 0.5
wait 0.6
shot out/harbour/11-under-way.png optional
wait 2
up 1
expect "Boat/Foam" at 51.4 -4.4
restart
goto "Harbour"
expect "Boat/Foam" at 51.4 -4.4
expect "Keanu" on "Boat"

tap "Hauler"
expect "Hauler" state Button Busy
wait 0.9
shot out/harbour/12-lowering.png optional
restart
goto "Harbour"
wait 1
expect "Hauler" state State Bite
wait 0.3
shot out/harbour/13-bite.png optional
restart
goto "Harbour"
expect "Hauler" state State Bite
expect "Creel" state RemainingSpawnCount 7
tap "Hauler"
wait 1.2
expect "Hauler" state Button Ready
shot out/harbour/14-hauled.png optional

# After eight hauls the sea has no more to give.
repeat 7
  tap "Hauler"
  wait 1
  expect "Hauler" state State Bite
  tap "Hauler"
  wait 1.2
end
expect "Hauler" state Button Empty
tap "Hauler"
wait 0.3
expect "Hauler" state State Up
shot out/harbour/15-full.png optional

tap "Serpent"
tap "Far shoal"
expect "Leaping fish" exists
wait 0.3
shot out/harbour/16-serpent.png optional
# The duck's family follows her one by one.
tap "Ducks/Duck"
wait 1
expect "Ducks/First" moves
expect "Ducks/Last" at 47.1 -4.95
wait 2.5
expect "Ducks/Last" at 52.3 -4.95
drag "Keanu" world 61 -4.5
expect "Keanu" not on "Boat"
expect "Lighthouse/Beam" moves
tap "Lighthouse"
expect "Lighthouse" state IsOn false
expect "Inn sign/Board" moves
expect everything rests
