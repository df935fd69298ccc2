goto "TryWires"

# The ride's button sleeps until somebody sits down.
tap "Ride button"
wait 0.3
expect "Ride button" state IsOn false
drag "Mina" "Ride"
wait 0.5
tap "Ride button"
expect "Ride button" state IsOn true

drag "Mina" "Salon chair/Seat"
expect "Mina" on "Salon chair"
down 1 "Salon chair/Up"
expect "Salon chair" state Height 1.8
up 1

expect "Hairbrush" state Active false
tap "Make-up case"
expect "Make-up case" state Openness 1
drag "Lantern" "Make-up case/Inside"
expect "Lantern" in "Make-up case"
tap "Make-up case"
expect "Lantern" state Active false

tap "Ghost chest"
expect "Ghost chest/Right" state Active true
tap "Ghost chest"
expect "Ghost chest/Ghost" state Active false
expect "Ghost chest/Right" state Active false
tap "Ghost chest"

tap "Screen"
expect "Screen/Slide" state IsShowing true

# The rake opens each hill once, however long it stays.
expect "Rake hook/Outline" state Active false
drag "Rake" world 35 -5.4
expect "Rake hook/Outline" state Active true
down 1 "Rake"
move 1 world 37.2 -4.7 0.1
wait 3.5
expect "Left hill" state IsOn true
expect "Middle hill" state IsOn true
expect "Right hill" state IsOn true
move 1 world 35 -5 0.1
up 1

drag "Parcel" "Scales/Pan"
expect "Scales/Pan" state IsActive true
expect "Scales" state IsOn true

expect "Niche/Board" state Active false
down 1 "Niche/Picture"
move 1 world 42 0.6 0.4
up 1
expect "Niche/Board" state Active true

down 1 "Alcove/Bookcase"
move 1 world 48 -1 0.4
up 1
drag "Mina" "Alcove/Seat" 1.5
expect "Mina" on "Alcove"
down 1 "Alcove/Bookcase"
move 1 world 42 -1 0.4
up 1
expect "Alcove/Bookcase" state IsAtPosition true

tap "Monitor/Screen"
expect "Monitor/Screen" state Showing Films/Frog
tap "Monitor/Screen"
expect "Monitor/Screen" state Showing Films/Fish
drag "Sample" "Microscope/Stage"
expect "Lab monitor/Screen" state Showing Films/Cell
tap "Lab monitor/Screen"
expect "Lab monitor/Screen" state Showing none
tap "Lab monitor/Screen"
expect "Lab monitor/Screen" state Showing Films/Cell
drag "Sample" world 52 -5.2
expect "Lab monitor/Screen" state Showing "Films/Empty slide"
drag "Battery" "Microscope/Stage" 2
expect "Lab monitor/Screen" state Showing Films/Germ

tap "Cellar door"
wait 1.5
drag "Sample" world 58 -5 1.5
expect "Sample" at 58 -5

restart
goto "TryWires"
wait 1
expect "Sample" at 58 -5
expect "Salon chair" state Height 1.8
expect "Ghost chest/Ghost" state Active true
expect "Screen/Slide" state IsShowing true
expect "Scales/Pan" state IsActive true
expect "Niche/Board" state Active true
down 1 "Alcove/Bookcase"
move 1 world 48 -1 0.4
up 1
expect "Mina" on "Alcove"
drag "Mina" world 42 -5.3
tap "Make-up case"
wait 0.5
drag "Lantern" world 29.5 -5.3
expect "Lantern" at 29.5 -5.3
expect everything rests
