# The friends make their eight toys, and the stand brings the prizes. With a window, pictures are left in out/toys.
goto "ToyHouse"

# The band keeps time with the tune.
expect "Drummer/Body" moves
expect "Cymbalist/Body" moves

shot out/toys/1-first.png optional

# The right pair in the wrong hands gives nothing.
drag "Odd key" "Bobbin" 2
drag "Odd cog" "Bobbin" 2
wait 0.5
expect "Made bird" state Active false
drag "Odd key" "Tock" 2
drag "Odd cog" "Tock" 2
expect "Made bird" state Active true
wait 0.8
shot out/toys/2-made.png optional
drag "Made bird" world 28.9 -2.3 2
drag "Odd key" world 4 -5
drag "Odd cog" world 3 -5
drag "Odd wheel" "Tock"
drag "Odd block" "Tock" 1
expect "Made wagon" state Active true
wait 0.5
drag "Made wagon" world 30.5 -2.3 2

drag "Odd nutshell" "Klotz"
expect "Made boat" state Active true
wait 0.5
drag "Made boat" world 32.1 -2.3 1
drag "Odd sail" world 15 -5
drag "Odd nutshell" world 16 -5
drag "Odd paper" "Klotz" 1
drag "Odd string" "Klotz"
expect "Made kite" state Active true
wait 0.5
drag "Made kite" world 33.7 -2.3 1

# What is made stays made, and is not made again.
restart
goto "ToyHouse"
expect "Made kite" on "Stand"
expect "Stand" state LitCount 4
drag "Made kite" world 35.5 -5
expect "Stand" state LitCount 3
drag "Made kite" world 33.7 -2.3
expect "Made puppet" state Active false

drag "Odd sock" "Bobbin"
drag "Odd button" "Bobbin"
expect "Made puppet" state Active true
wait 0.5
drag "Made puppet" world 28.9 -0.6 1
drag "Odd sock" world 44 -5
drag "Odd button" world 45 -5
drag "Odd wool" "Bobbin"
drag "Odd needles" "Bobbin" 1
expect "Made octopus" state Active true
wait 0.5
drag "Made octopus" world 30.5 -0.6 1

# A pair that is completed on the shelf counts when the friend is put down.
drag "Odd spring" "Whirl"
shelf put "Whirl"
drag "Odd tin" "Whirl"
wait 0.5
expect "Made jack" state Active false
shelf take "Whirl" world 56.3 -4.6
shelf close
expect "Made jack" state Active true
wait 0.5
drag "Made jack" world 32.1 -0.6 2
expect "Made jack" on "Stand"
wait 1
expect "Rainbow coil" state Active false
drag "Odd tin" world 59 -5
drag "Odd spring" world 60 -5
drag "Odd cone" "Whirl"
drag "Odd star" "Whirl" 1
expect "Made rocket" state Active true
wait 0.5
drag "Made rocket" world 33.7 -0.6 2

# The prizes come 0.75 s apart. Those that the child did not wait for come at the next visit.
expect "Rainbow coil" state Active true
expect "Pocket castle" state Active false
expect "Giant lolly" state Active true
shot out/toys/3-shower.png optional
restart
goto "ToyHouse"
wait 1
expect "Golden bear" state Active true
wait 1
shot out/toys/3-stand.png optional

tap "Tin giant"
tap "Drone"
tap "Die"
tap "Jelly"
tap "Drummer"
tap "Cymbalist"
tap "Large cog"
expect "Large cog" moves
tap "Humming top"
tap "Big jack"
wait 1
expect "Big jack" state SoundLooper.Sound.IsPlaying false
tap "Big jack"
expect "Big jack" state SoundLooper.Sound.IsPlaying true
drag "Spinning top hat" "Big jack/Crown" 2
tap "Big jack"
wait 1
expect "Big jack" state Tappable.IsOn true
drag "Spinning top hat" "Whirl/HatSpot" 2
down 1 "Jumping jack"
move 1 world 58.5 -2 0.4
expect "Jumping jack/Body" state CurrentFrame 1
shot out/toys/4-jumping-jack.png optional
up 1
expect "Jumping jack/Body" state CurrentFrame 0
drag "Bobbin" "Teddy/Lap"
expect "Bobbin" on "Teddy"
shot out/toys/4-teddy.png optional
drag "Klotz" "Castle/Throne"
expect "Klotz" on "Castle"
drag "Tock" "Train/Seat"
drag "Train" world 31 -5
expect "Tock" on "Train"
wait 1
shot out/toys/4-toys.png optional
expect everything rests

# A toy that is thrown away can be made again.
discard "Made rocket"
restart
goto "ToyHouse"
expect "Stand" state LitCount 7
drag "Odd star" world 58 -5
drag "Odd star" "Whirl"
expect "Made rocket" state Active true
