goto "Home"
tap "Bench chest"
expect "Book pile" state Active true
tap "Bench chest"
drag "Mina" "Bench chest/Place to sit"
expect "Mina" on "Bench chest"
wait 1
tap "Bench chest"
expect "Mina" moves
wait 0.5
expect "Bench chest" state IsOn false

tap "Sliding cabinet/Door"
wait 0.6
drag "Lollipop" "Sliding cabinet/Top"
expect "Sliding cabinet" state HasMoved true

# An umbrella that opens on a hook stays there.
tap "Umbrella"
wait 1
expect "Umbrella" state IsOn true
expect "Umbrella" on "Coat rail"
