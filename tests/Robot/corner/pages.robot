# A whole round past the server: an account and its gifts, the promotion, the parents' page, and the news with its link.
expect place "Start"
ask "/gifts" "any gift"
expect "Offline" state Active false
expect "Promotion tile" state Active true
tap "Promotion tile"
expect "Page link" exists
key Escape
expect "Page viewer" missing

tap "Parents button"
wait 1.2
tap "Key 1"
tap "Key 9"
tap "Key 7"
tap "Delete"
tap "Key 8"
tap "Key 4"
expect "Page paragraph" exists
wait 0.3
tap "Close"
expect "Page viewer" missing

tap "News picture"
expect place "NubiNews"
tap "Page link"
expect place "Home"

# Without a network the start screen says so, and has neither news nor promotion.
network off
goto "Start"
expect "Offline" state Active true
wait 1
expect "News picture" missing
expect "Promotion tile" state Active false
network on
expect "Offline" state Active false
