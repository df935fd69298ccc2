# Bisa's portrait is finished, framed, and carried home. With a window, pictures are left in out/school.
goto "School"
shot out/school/01-first-screen.png optional

# One pot, one tool and one size are chosen at a time.
tap "Easel/Orange"
tap "Easel/Roller"
tap "Easel/Large"
tap "Easel/Large"
expect "Easel/Red" state IsOn false
expect "Easel/Large" state IsOn true
expect "Easel/Paper" state CurrentSizeIndex 2
tap "Easel/Medium"
down 1 world 6.8 1.2
move 1 world 7.8 0.4 0.2
move 1 world 6.6 -0.5 0.2
move 1 world 7.9 -0.6 0.2
up 1

tap "Easel/Blue"
tap "Easel/Spray"
down 1 world 6.2 2
move 1 world 9.4 1.9 0.8
up 1

tap "Easel/Purple"
tap "Easel/Brush"
down 1 world 4.9 0.6
move 1 world 6 0.3 1
up 1
expect "Easel/Paper" state IsDripping true

tap "Easel/Green"
tap "Easel/Finger"
down 1 world 8.4 -1
down 2 world 9.5 -1
move 1 world 8.6 -0.3 0.1
move 2 world 9.3 1 0.1
up 1
up 2
tap "Easel/Head"
tap "Framer"
wait 0.2
shot out/school/02-painted.png optional
wait 2
expect "Picture" state HasTexture true

# The sponge wipes the paper clean, but not the framed copy.
down 1 "Whale sponge"
move 1 world 4.6 2.2 0.3
move 1 world 9.8 2.2 0.3
move 1 world 9.8 1.6 0.1
move 1 world 4.6 1.6 0.3
move 1 world 4.6 1 0.1
move 1 world 9.8 1 0.3
shot out/school/03-wiping.png optional
move 1 world 9.8 0.4 0.1
move 1 world 4.6 0.4 0.3
move 1 world 4.6 -0.2 0.1
move 1 world 9.8 -0.2 0.3
move 1 world 9.8 -0.8 0.1
move 1 world 4.6 -0.8 0.3
move 1 world 4.6 -1.3 0.1
move 1 world 9.8 -1.3 0.3
up 1
expect "Easel/Paper" state IsBlank true

drag "Green paint dabber" world 6 -4.8
expect "Paint mat/Blots" state StainCount 1

# A frame that was still in the framer is not lost from its stock.
tap "Framer"
wait 0.5
restart
goto "School"
expect "Framer" state RemainingSpawnCount 11
expect "Easel/Paper" state IsBlank true
expect "Easel/Green" state IsOn true
tap "Easel/Red"
expect "Easel/Green" state IsOn false

# Dabbers and tubes paint, too.
drag "Pink paint dabber" world 8.6 0.2
expect "Easel/Paper" state IsBlank false

drag "Framed picture" "Second nail"
expect "Framed picture" on "Second nail"
wait 1
shot out/school/04-gallery.png optional
drag "Framed picture" "Bisa/LeftHand"
shelf put "Bisa"
goto "Home"
shelf take "Bisa" world 22 -4.8
shelf close
drag "Framed picture" "Picture nail"
restart
goto "Home"
expect "Framed picture" on "Picture nail"
expect "Framed picture/Picture" state HasTexture true
tap "Framed picture"
shot out/school/05-at-home.png optional

# Mina brings her teddy and throws it into the bin. It turns up in the barn, once.
shelf put "Mina"
goto "School"
shelf take "Mina" world 2 -4.5
shelf close
drag "Teddy" "Art bin"
expect "Teddy" missing
goto "WorldStorage"
expect "Teddy" on "Lost property"
goto "School"
expect "Teddy" missing
goto "WorldStorage"
expect "Teddy" on "Lost property"
drag "Teddy" "Loft bale"
goto "Home"
goto "WorldStorage"
expect "Teddy" not on "Lost property"
