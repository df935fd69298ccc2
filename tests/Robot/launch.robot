# A first launch reaches the start screen by itself; at the next one a touch skips the intro.
expect place "Start"
restart
wait 0.3
tap 0.5 0.5
expect place "Start"
