# The secret kitchen and the guard's room. With a window, it leaves pictures in out/market.
goto "MallGround"

tap "Kitchen/Shutter"
wait 0.5
expect "Kitchen/Shutter" state Tappable.IsOn false
repeat 2
  tap "Puzzle/Hat"
  tap "Puzzle/Face"
  tap "Puzzle/Tummy"
  restart
  goto "MallGround"
end
tap "Puzzle/Feet"
wait 0.3
tap "Puzzle/Feet"
expect "Kitchen/Shutter" state Tappable.IsOn true
wait 0.8
shot out/market/kitchen.png optional
restart
goto "MallGround"
drag "Bolt bone" "Robot dog/MouthMiddle"
expect "Bolt bone" missing
tap "Kitchen/Stove"
drag "Crumpet" "Kitchen/Hob" 1.5
wait 3
expect "Crumpet" not state CurCookState Raw
shot out/market/stove.png optional
drag "Robot dog" world 64 -5
expect "Robot dog" not on "Kitchen"

# A wrong picture shuts it again.
tap "Puzzle/Face"
expect "Kitchen/Shutter" state Tappable.IsOn false
expect "Kitchen/Lock" state Tappable.IsOn true

drag "Bank card" "Reader/Slot"
expect "Bank card" in "Reader"
wait 1
expect "Reader" state IsUnlocked false
shot out/market/wrong-card.png optional
drag "Bank card" "Cog table"

# The flap keeps cards out.
tap "Reader/Flap"
drag "Star card" "Reader/Slot"
wait 1
expect "Star card" not in "Reader"
tap "Reader/Flap"
drag "Star card" "Reader/Slot"
expect "Guard's doorway/Door" state Tappable.IsOn true
wait 1.2
shot out/market/guard.png optional
restart
goto "MallGround"
expect "Wendell" on "Guard's chair"
tap "Monitor"
expect "Monitor" state CurrentFrame 1
drag "Whistle" "Cog table" 1.5
expect "Whistle" on "Cog table"

# A card that is flung into the room as it shuts stays within reach.
scroll -0.5
down 1 "Star card"
move 1 0.85 0.85 0.1
up 1
expect "Guard's doorway/Door" state Tappable.IsOn false
wait 1.5
drag "Star card" "Cog table"
expect "Star card" on "Cog table"
