# What a child has been given, or has made, stays in view: the robot takes each thing where it can be seen.
goto "Home"
repeat 5
tap "Cookie jar"
wait 1
end
expect everything rests
repeat 5
drag "Cookie" world 12 -4.8
discard "Cookie"
end
expect "Cookie" missing

# The shopping queues up behind the tin that lies at the till, whole, and moves up when that is taken.
goto "MallGround"
drag "Red apple" world 15 -2.6 0.5
wait 4
drag "Pear" world 15 -2.6 0.5
wait 4
drag "Orange" world 15 -2.6 0.5
wait 4
expect "Red apple" on "Checkout"
expect "Pear" on "Checkout"
expect "Orange" on "Checkout"
drag "Pear" world 12 -4.8
expect "Orange" moves

# A stroke that begins beside the paper, or on a button, does not drag the easel away.
goto "School"
down 1 world 10 0.5
move 1 world 7 0.5 0.4
expect "Scrolling" state HasTouch false
up 1
down 1 world 4.4 0.5
move 1 world 8 0.5 0.4
expect "Scrolling" state HasTouch false
up 1
