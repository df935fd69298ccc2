# A small child taps everything on the start screen for a minute: no thing moves from its place, nothing for grown-ups opens, and
# the game runs on.
goto "Yard"
drag "Teddy" "Sofa"
goto "Start"
wait 1

repeat 5
# The three buttons at the upper right, then where the question's button would be, the gate's keys, and its close button.
tap 0.883 0.085
wait 1
tap 0.5 0.745
tap 0.585 0.3
tap 0.664 0.3
tap 0.743 0.44
tap 0.664 0.72
wait 0.6
expect "Reset popup" state Active false
tap 0.5 0.745
tap 0.8 0.19
wait 0.6
tap 0.952 0.085
wait 1
tap 0.664 0.58
tap 0.08 0.6
wait 0.6
tap 0.952 0.215
wait 1
tap 0.743 0.3
tap 0.08 0.6
wait 0.6

# The two tiles for grown-ups at the lower left.
tap 0.036 0.95
wait 0.6
tap 0.089 0.95
wait 0.6
expect "Settings page" missing
expect "Page viewer" missing
end
expect place "Start"

monkey 20
goto "Yard"
expect "Teddy" on "Sofa"
