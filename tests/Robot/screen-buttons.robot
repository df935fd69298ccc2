# The buttons that lie over a place and the map, pressed while another finger rests on the picture.
goto "Home"
down 1 0.5 0.3
down 2 "Back button"
move 2 0.5 0.6 0.2
up 2
down 2 "Shelf button"
move 2 0.5 0.6 0.2
up 2
wait 1
expect place "Home"
expect "Shelf of characters" state IsOpen false
tap "Shelf button"
expect "Shelf of characters" state IsOpen true
tap "Shelf button"
expect "Shelf of characters" state IsOpen false

# Two fingers slap the shelf's button: it opens once.
down 2 "Shelf button"
down 3 "Shelf button"
up 2
up 3
wait 1
expect "Shelf of characters" state IsOpen true
tap "Back button"
expect place "GlobalMap"
up 1

down 1 0.5 0.95
down 2 "Home button"
move 2 0.3 0.2 0.2
up 2
wait 1
expect place "GlobalMap"

# The banner belongs to the creator's button.
expect "Creator button/Face/Banner" state Active true
wait 1
down 2 "Creator button/Face/Banner/Cloth"
wait 0.5
up 2
expect place "CharacterCreator"
key Escape
