# The yard is found as it was left: after a visit elsewhere, after a restart, and after quitting with a thing in the air.
goto "Yard"
drag "Teddy" "Sofa"
drag "Pear" world 8 -5.5
drag "Apple" world 9 -5.5
drag "Banana" "Tray"
drag "Jam" "Stool"
expect "Jam" on "Stool"

goto "Start"
goto "Yard"
expect "Teddy" on "Sofa"
expect "Banana" on "Tray"

drag "Tray" "Counter"
down 1 "Ball"
move 1 "Shelf"
move 1 world 15.5 3
restart

goto "Yard"
expect "Teddy" on "Sofa"
expect "Jam" on "Stool"
expect "Tray" on "Counter"
expect "Banana" on "Tray"
expect "Ball" on "Shelf"
