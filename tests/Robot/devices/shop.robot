goto "TryDevices"

# The belt carries the apple to the till, which beeps. At the next visit it lies still.
drag "Apple" world 1.5 -2.2
expect "Checkout" state IsMoving true
wait 2
expect "Checkout" state IsBeeping true
expect "Checkout" state IsMoving false
expect "Apple" at 5.1 -2.4
restart
goto "TryDevices"
expect "Apple" at 5.1 -2.4
expect "Apple" on "Checkout"

# The scanner reads the milk while the finger rests.
down 1 "Scanner"
move 1 world 1.6 -5.3
expect "Scanner" state IsBeeping true
expect "Scanner" state LastBeepedObject Milk
expect "Scanner/Beam" state Active true
move 1 world 6 -5.4
up 1
expect "Scanner/Beam" state Active false

# The gate lets Mina pass, but not with the milk.
drag "Mina" world 7 -5
expect "Gate" state LastBeepedObject none
drag "Milk" "Mina"
wait 1
expect "Gate" state LastBeepedObject none
drag "Mina" world 12.6 -5
expect "Gate" state LastBeepedObject Milk

drag "Mina" "Scales"
expect "Mina" on "Scales"
expect "Scales/Needle" state FrameCount 2
