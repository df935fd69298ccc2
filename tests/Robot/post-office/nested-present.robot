# A present in a present: four taps free the mouse, and the bow wraps up whatever lies there.
goto "GiftRoom"
repeat 2
tap "Nested present"
end
down 1 world 22.8 -3.6 # Where the mouse waits inside.
wait 0.1
up 1
expect "Nested present" state CurrentFrame 3
drag "Present's mouse" "Fallen cracker"
expect "Present's mouse" in "Nested present"
tap "Nested present"
drag "Present's mouse" world 18 -5
wait 0.5
expect "Present's mouse" not in "Nested present"
restart
goto "GiftRoom"
expect "Nested present" state CurrentFrame 4
drag "Present's mouse" "Nested present"
expect "Present's mouse" in "Nested present"
repeat 4
tap "Nested present/Bow"
end
expect "Nested present" state CurrentFrame 0
expect everything rests
