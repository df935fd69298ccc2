# Two and three children at one screen, who do not wait for each other. At the left end the camera stands at 10.67.
goto "Home"

# At the end of the place, a thing held at its edge leaves the others free to scroll.
down 1 "Croissant"
move 1 0.02 0.5
wait 1
scroll -0.5
wait 1
expect "Camera" at 21.33 0
scroll 0.5
up 1

# An arm that rests on the wall stops neither a swipe, nor a thing on its way to the next room.
down 1 world 10.2 1.2
wait 0.5
scroll -0.25
expect "Camera" at 16 0
drag "Teapot" "Coffee table"
expect "Teapot" on "Coffee table"
up 1
scroll 9

# Another child's tap on the stove does not end a swipe that began on the fridge.
down 1 "Fridge"
move 1 0.6 0.5
tap "Stove"
move 1 0.1 0.5
up 1
expect "Camera" at 21.4 0
scroll 9

# An arm at the lower edge leaves the shelf to the others: they slide the row, and the button closes it.
shelf open
down 1 0.15 0.99
wait 1
down 2 0.6 0.98
move 2 0.4 0.98
expect "Sidewalk" state Offset -5.689
expect "Camera" at 10.67 -4.45
up 2
wait 1
shelf close
expect "Shelf of characters" state IsOpen false
up 1

# One holds the bin out, two throw something in, and it stays in the hand.
down 1 "Pedal bin"
move 1 0.5 0.5
drag "Croissant" "Pedal bin"
expect "Croissant" missing
drag "Apple" "Pedal bin"
expect "Apple" missing
move 1 0.3 0.2
expect "Pedal bin" at 6.4 3
up 1

# Four minutes of it all at once.
share 3 240
