# The claw, the water guns, the wheel of fortune and the sweets. With a window, pictures are left in out/fairground.
goto "Fairground"

down 1 "Claw machine/Right button"
wait 0.7
up 1
wait 0.3
tap "Grab button"
wait 1.2
shot out/fairground/11-claw.png optional
expect "Blue capsule" on "Holder"
wait 3.9
shot out/fairground/12-claw.png optional
expect "Blue capsule" on "Claw machine/Tray"
tap "Blue capsule"
expect "Capsule cloud" on "Claw machine/Tray"
wait 2
expect "Claw machine" state State Idle

# A prize that is left in the claw is dropped at the next visit.
tap "Grab button"
expect "Coral capsule" on "Holder"
restart
goto "Fairground"
expect "Coral capsule" on "Claw machine/Tray"
drag "Pink duck" "Claw machine/Basket"
expect "Pink duck" in "Claw machine"

# The first press begins the game that is ready anyway. It goes on after a restart, and the fifth tap ends it for both.
tap "New game"
expect "New game" state Tappable.IsOn true
expect "Blue/Plate" state IsPlaying true
repeat 3
  tap "Blue/Gun"
end
restart
goto "Fairground"
expect "Water shooter" state Blue.Points 3
tap "New game"
tap "Yellow/Gun"
tap "Blue/Gun"
wait 0.1
shot out/fairground/13-spray.png optional
tap "Blue/Gun"
tap "Yellow/Gun"
expect "Water shooter" state WinnerIsDecided true
expect "Water shooter" state Yellow.Points 1
wait 0.25
shot out/fairground/14-pop.png optional
repeat 2
  restart
  goto "Fairground"
  expect "Blue/Balloon" state Active false
end
tap "New game"
expect "Blue/Balloon" state Active true
expect "Water shooter" state Blue.Points 0

tap "Wheel of fortune/Disc"
expect "Wheel of fortune/Disc" moves
expect "Wheel of fortune/Disc" state Torque 0
expect "Ticket roll" state SpawnerComponent.RemainingSpawnCount 5

drag "Churros" "Florian"
expect "Churros" held by "Florian"
tap "Candy floss machine"
wait 0.9
shot out/fairground/15-floss.png optional
drag "Wheel floss" "Middle hole"
expect "Wheel floss" in "Cone holder"
drag "Spilt popcorn" "Bin"
expect "Spilt popcorn" missing
shot out/fairground/16-sweets.png optional
expect everything rests
