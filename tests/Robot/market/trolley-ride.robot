# Tayo rides to the roof in the full trolley, and the waiter comes along.
goto "MallGround"
drag "Crumpet" "Waiter/Head/Slot" 1
drag "Syrup" "Waiter/RightHand" 2
drag "Waiter" world 30.5 -3.4
drag "Tayo" "Trolley/Seat" 2
drag "Trolley" world 28.9 -3.4 2
expect "Trolley" on "Elevator"
tap "Roof button"
wait 2.5
expect place "MallRoof"
expect "Elevator/Doors" state IsOn true
wait 1
shot out/market/trolley-ride.png optional
expect "Tayo" on "Elevator/Trolley"
expect "Fizz to buy" in "Elevator/Trolley"
expect "Syrup" held by "Waiter"
expect "Waiter" state IsAwake true

# The trolley gets out, and the waiter rides back alone.
drag "Elevator/Trolley" world 24.5 -5
tap "Ground button"
wait 2.5
expect place "MallGround"
expect "Waiter" on "Elevator"
expect "Trolley" missing
expect "Tayo" missing
restart
goto "MallRoof"
expect "Tayo" on "Trolley"
expect "Fizz to buy" in "Trolley"
expect everything rests
