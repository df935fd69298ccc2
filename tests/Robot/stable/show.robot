# Freya saddles the horse, jumps, wins, and washes it. With a window, pictures are left in out/stable.
goto "Stable"
drag "Red saddle" "Horse/SaddleSpot"
drag "Red bridle" "Horse/BridleSpot"
drag "Plume" "Horse/HatSpot"
drag "Freya's carrot" "Pony/MouthMiddle"
expect "Freya's carrot" missing
drag "Hay rack/Hay" "Horse/MouthMiddle" 1
expect "Horse/Face" state Expression Happy
drag "Freya" "Horse/Seat" 1
expect "Freya" on "Horse"
wait 1
shot out/stable/1-saddled.png optional

tap "Barrier/Bar"
expect "Barrier/Bar" moves
down 1 "Horse"
move 1 world 42.6 -4.6 2
expect "Horse" state IsJumping true
shot out/stable/2-jump.png optional
move 1 world 48 0.5 0.5
expect "Horse" state IsJumping false
move 1 world 48 -4.6 0.5
expect "Horse" state IsJumping true
move 1 world 53.4 0.5 0.5
expect "Horse" state IsJumping false
move 1 world 53.4 -4.6 0.5
expect "Horse" state IsJumping true
move 1 world 56.6 -4.4 1
up 1
wait 0.5
shot out/stable/3-unicorn.png optional
expect "Rainbow horn" exists
drag "Rainbow horn" "Pony/HatSpot" 1.5
expect "Rainbow horn" on "Pony"
wait 3
tap "Unicorn"
wait 3
drag "Winged saddle" "Dapple/SaddleSpot" 1
drag "Gold rosette" "Gus/HatSpot" 1
expect "Gold rosette" on "Gus"
expect "Podium/Stars" state Active true
drag "Gold cup" "Freya" 1
expect "Podium/Stars" state Active false
drag "Gus" "Podium/First" 1
expect "Gus" on "Podium"
expect "Podium/Stars" state Active true
tap "Fanfare"
wait 0.5
shot out/stable/4-winner.png optional

tap "Apple tree"
expect "Red apple" exists
drag "Horse" "Mud" 1.5
expect "Horse" state IsDirty true
night
wait 3
shot out/stable/6-muddy.png optional
restart
goto "Stable"
expect "Freya" on "Horse"
expect "Gold cup" held by "Freya"
expect "Podium/Stars" state Active true
expect "Horse" state IsDirty true
expect "Rainbow horn" on "Pony"
drag "Horse" "Mat/Top" 4
tap "Octopus"
wait 1
expect "Whirly brush" state IsOn true
expect "Horse" state IsDirty false
shot out/stable/7-washed.png optional
tap "Octopus"
drag "First shoe" "Lucky board/Left hook" 1
drag "Lucky shoe" "Lucky board/Middle hook" 1
expect "Lucky board/Clover" state IsOn false
drag "Second shoe" "Lucky board/Right hook" 1
expect "Lucky board/Clover" state IsOn true
wait 0.3
shot out/stable/8-lucky.png optional
tap "Hedge/Small"
restart
goto "Stable"
expect "Lucky board/Clover" state IsOn true
expect "Hedge/Big" state HasMoved true
tap "Hedge/Big"
expect "Hedge/Small" state HasMoved false
expect everything rests
