# The giraffe sells a chocolate coin, and the hamster lights the office without the bank's power.
goto "Bank"
tap "Giraffe"
wait 0.9
shot out/bank/staff-1.png optional
wait 1.6
expect "Chocolate coin" exists
shot out/bank/staff-2.png optional

# What lies on the sill is behind the shutter only while that is down.
drag "Dog biscuit" world 5.7 0.4
expect "Dog biscuit" on "Left window"
tap "Lockdown button"
wait 2
shot out/bank/staff-3.png optional
tap "Lockdown button"
wait 2
tap "Power switch"
tap "Hamster"
expect "Hamster" state IsOn true
expect "Portrait lamp" state IsOn false
tap "Family"
wait 0.5
night
wait 3
shot out/bank/staff-4.png optional
restart
goto "Bank"
expect "Hamster" state IsOn true
expect "Chocolate coin" exists
expect everything rests
