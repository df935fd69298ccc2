goto "Home"
tap "Bench chest"
expect "Slippers" state Active true
tap "Bench chest"
drag "Tilda" "Bench chest/Place to sit"
expect "Tilda" on "Bench chest"
tap "Bench chest"
wait 0.5
expect "Bench chest" state IsOn false

tap "Sliding cabinet/Door"
wait 0.6
drag "Spinning top" "Sliding cabinet/First board"
expect "Spinning top" on "Sliding cabinet"

# An umbrella that opens on a hook stays there.
drag "Umbrella" "Coat rail/Left hook" 1.5
wait 0.5
tap "Umbrella"
wait 1
expect "Umbrella" state IsOn true
expect "Umbrella" on "Coat rail"
