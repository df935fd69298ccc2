# What a child puts together first in each place by the sea, and what comes of it.
# The seal eats what the rod brings up, and the islet is a whale.
goto "Harbour"
tap "Rod"
wait 1
expect "Rod" state State Bite
tap "Rod"
expect "Mackerel" on "Rod"
wait 1
drag "Mackerel" "Seal"
expect "Mackerel" missing
tap "Whale"
expect "Whale" state IsInTapMode true
