# What is let go where, and what it must then lie on.
goto "Yard"

# From high above: the first surface on the way.
drag "Banana" world 3.7 3
expect "Banana" on "Chair"
drag "Ball" world 15.5 4
expect "Ball" on "Shelf"
drag "Boots" world 14 -0.5
expect "Boots" on "Counter"
drag "Pumpkin" world 10.5 4
expect "Pumpkin" at 10.5 -4.2

# Within the floor it stays where it is; from below the floor it comes up.
drag "Pumpkin" world 10.5 -5.2
expect "Pumpkin" at 10.5 -5.2
down 1 "Bookcase"
move 1 0.6 0.99
up 1
expect "Bookcase" on "Yard/Floor"
drag "Bookcase" world 19.6 -4.35

# Half over an edge it slides on; clear of the edge it falls past.
drag "Boots" world 13.3 -1
expect "Boots" on "Counter"
drag "Boots" world 12.6 -1
expect "Boots" on "Yard/Floor"

# A foot a little too low is lifted onto the top. Far too low, the thing comes out in front of the table.
drag "Boots" world 14.6 -2.95
expect "Boots" at 14.6 -2.7
drag "Boots" world 6 -3.9
expect "Boots" at 6 -4.6

# Each shelf takes what is let go just over it; a book stands up there and lies down again on the floor.
drag "Book" world 19.6 -2.7
expect "Book" on "Bookcase/Middle shelf"
expect "Book" state SurfaceRotation 0
drag "Book" world 17.5 -5.4
expect "Book" state SurfaceRotation 90

# Too wide for the stool.
drag "Can" world 8.5 -2
expect "Can" on "Yard/Floor"

# Loads travel along, and are still there after a restart.
drag "Table" world 10.5 -1
expect "Table" at 10.5 -4.2
expect "Apple" at 9.8 -2.44
drag "Tray" "Counter"
expect "Tray" on "Counter"
expect "Milk" on "Table"
restart
goto "Yard"
expect "Pear" on "Tray"
expect "Tray" on "Counter"
expect "Banana" on "Chair"

# Closing the window lets go of it, and it is found where it would have landed.
down 1 "Book"
move 1 world 12 3
restart
goto "Yard"
expect "Book" at 11.76 -2.46

# On steps it comes down until it stands with its whole foot.
drag "Jam" world 1 2
expect "Jam" at 1 -3.2
drag "Jam" world 1.6 2
expect "Jam" at 1.6 -3.75

# Two children at once, and a second finger on the same thing.
down 1 "Teddy"
down 2 "Gnome"
move 1 0.4 0.3
down 3 "Teddy"
move 3 0.9 0.9
move 2 world 3.7 -5.5
move 1 "Stool"
up 3
up 1
up 2
expect "Teddy" on "Stool"
expect "Gnome" at 3.7 -5.5

# Further on, along the edge of the screen: sofa, rug, bed, and a desk that takes only paper.
drag "Fish" "Sofa"
expect "Fish" on "Sofa"
drag "Cushion" "Sofa"
expect "Cushion" on "Sofa"
drag "Bunny" world 30 -5.2
expect "Bunny" on "Rug"
drag "Rug" world 29.8 -4.9
expect "Bunny" at 31 -5.25
drag "Car" world 34 0
expect "Car" on "Bed/Cover"
drag "Feather" world 40.5 -2
expect "Feather" on "Yard/Floor"
drag "Crayons" world 40.5 -2
expect "Crayons" on "Desk"

# The far end: the slide, a hedge that blocks, a slope, and a podium that is not for things.
drag "Orange" world 66.6 0
wait 2
expect "Orange" not on "Slide"
expect "Orange" on "Yard/Floor"
drag "Orange" world 74.4 0
expect "Orange" at 74.4 -4.9
drag "Orange" world 79 1
expect "Orange" on "Bank"
drag "Orange" world 83.2 0
expect "Orange" at 83.2 -4.4
