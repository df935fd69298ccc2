# Dressed up in play, recoloured in the creator, and still dressed up, with the very same things.
goto "CharacterCreator"
wait 1.3
tap "Kid"
wait 0.5
tap "Done"
wait 0.5
goto "TownHall"
shelf take "Avatar 1" world 20 -4.5
shelf close
drag "Street cone" "Avatar 1/HatSpot"
expect "Street cone" on "Avatar 1"
shot out/dressed-before.png optional

goto "CharacterCreator"
wait 1
tap "Slot0"
wait 1.4
tap "Ages colour"
wait 0.6
tap "skin-moss"
wait 0.5
expect "Street cone for show" exists
shot out/dressed-creator.png optional
tap "Done"
wait 1
shot out/dressed-slots.png optional

goto "TownHall"
expect "Avatar 1" missing
expect "Street cone" missing
shelf find "Avatar 1"
shot out/dressed-shelf.png optional
shelf take "Avatar 1"
shelf close
expect "Street cone" on "Avatar 1"
shot out/dressed-after.png optional
restart
goto "TownHall"
expect "Street cone" on "Avatar 1"
drag "Street cone" world 20 -4.5
expect "Street cone" not on "Avatar 1"
