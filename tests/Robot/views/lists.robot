# Buttons and lists, on a canvas and among the things of a place.
goto "TryViews"
tap "Yes"
expect "Prize" state ShouldBeVisible true

# The robot turns the wheel until the last button shows.
tap "Last"
expect "Fifth" state Active false

wheel "Pages" 1
wait 2
expect "Pages" state CurrentPage 1
down 1 "Pages"
move 1 0.1 0.45 0.2
up 1
expect "Pages" state CurrentPage 2

# A thing that is carried in front of a button hides it from the next finger.
down 1 "Teddy"
move 1 "No" 0.5
tap "No"
wait 0.5
expect "Prize" state ShouldBeVisible true
up 1
expect everything rests
tap "No"
expect "Prize" state ShouldBeVisible false
monkey 10
