# Suki rides through the whole mall with her bag and a hatbox, and gets out on the roof.
goto "MallFashion"
drag "Striped hatbox" world 5.5 -3.4
drag "Suki" "Elevator/Cabin seat"
tap "Ground button"
wait 0.6
shot out/elevator-leaving.png optional
wait 2
expect place "MallGround"
expect "Elevator/Doors" state IsOn true
expect "Suki" on "Elevator/Cabin seat"
expect "Suki's bag" held by "Suki"
expect "Teacup hat" on "Elevator"
wait 1
shot out/elevator-ground.png optional

tap "Roof button"
wait 2.5
expect place "MallRoof"
expect "Elevator/Doors" state IsOn true
wait 1
shot out/elevator-roof.png optional
drag "Suki" 0.4 0.85
expect "Suki" not on "Elevator"

tap "Fashion button"
wait 2.5
expect place "MallFashion"
expect "Suki" missing
expect "Striped hatbox" on "Elevator"
night
wait 4
shot out/elevator-fashion.png optional

# Quitting while the doors shut loses nothing.
tap "Roof button"
wait 0.4
restart
goto "MallRoof"
expect "Suki" exists
expect "Teacup hat" on "Elevator"
expect everything rests
