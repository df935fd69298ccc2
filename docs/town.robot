# Makes the README's small pictures:  ./play --robot docs/town.robot --size 960x540
goto "GlobalMap"
expect "Map" state IsIdle true
shot docs/town/map.png
goto "Forest"
wait 1
shot docs/town/forest.png
goto "Hospital"
scroll -0.9
wait 1
shot docs/town/hospital.png
night
goto "Fairground"
wait 1
shot docs/town/fairground.png
