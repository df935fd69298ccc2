# Open, shut, open lets the squirrel out. Then the bird bath is filled, and the day ends in the nest.
goto "TreeHouse"
drag "Bluebird" world 38.2 -3.3
expect "Bluebird" on "TreeHouse/Floor" # And not in the cradle behind the shut door.
tap "Knocker"
drag "Squirrel" world 41 -5
expect "Room/Door" state Tappable.IsOn false
expect "Squirrel" on "Room"

# Nobody goes to bed behind a shut door.
shelf take "Pip" world 37.8 -2.6
wait 1
expect "Pip" not on "Cradle"
shelf put "Pip"
shelf close

tap "Bird's window"
tap "Caterpillar's window"
wait 0.3
expect "Room/Door" state Tappable.IsOn false
expect "Bird's window/Light" state Active true
expect "Mouse's window/Light" state Active false
tap "Mouse's window"
expect "Room/Door" state Tappable.IsOn true
wait 0.2
restart
goto "TreeHouse"
tap "Lift"
wait 1.5
shot out/tree-house/06-room.png optional
drag "Squirrel" "Cradle"
expect "Squirrel" on "Cradle"
drag "Golden acorn" "Lift/Body/Basket/Inside"
expect "Golden acorn" in "Lift"
drag "Acorn cap" "Nomvula/HatSpot"

# A wrong shutter shuts it again.
tap "Bird's window"
expect "Room/Door" state Tappable.IsOn false
tap "Bird's window"

tap "Barrel"
wait 2
tap "Barrel"
down 1 "Bucket"
move 1 world 25.4 -2.2 0.5
wait 2
shot out/tree-house/07-bath.png optional
move 1 world 27 -5 0.3
up 1
expect "Bird bath" state AllAmount 1

tap "Badger's door"
tap "Molehill"
expect "Sunflower" state IsRunning true
shot out/tree-house/08-cabin.png optional
night
expect "Sunflower" state IsRunning false
expect "Sunflower/Face" state CurrentFrame 0
drag "Nomvula" "Nest"
expect "Nomvula" on "Nest"
wait 2
shot out/tree-house/09-night.png optional
restart
goto "TreeHouse"
expect "Golden acorn" in "Lift"
expect "Nomvula" on "Nest"
day
expect "Sunflower/Face" state CurrentFrame 1
expect everything rests
