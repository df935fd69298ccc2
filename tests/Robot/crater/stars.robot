# The sky in the dome stays dark until its moon is awake, whatever keys are pressed.
goto "Crater"
tap "Whale key"
expect "Whale key" state IsOn true
wait 0.5
expect "Whale stars" state IsOn false
tap "Moon"
expect "Whale stars" state IsOn true
expect "Bear stars" state IsOn true
expect "Duck stars" state IsOn false
tap "Duck key"
expect "Duck stars" state IsOn true
tap "Bear key"
expect "Bear stars" state IsOn false
wait 1
shot out/crater/10-stars.png optional

# With the moon, all go to bed.
restart
goto "Crater"
expect "Whale stars" state IsOn true
tap "Moon"
expect "Whale stars" state IsOn false
expect "Whale key" state IsOn false

# What was pressed while it slept is remembered.
tap "Duck key"
restart
goto "Crater"
tap "Moon"
expect "Duck stars" state IsOn true
expect "Whale stars" state IsOn false
