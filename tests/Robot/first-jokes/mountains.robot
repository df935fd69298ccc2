# What a child puts together first in each place of the mountains, and what comes of it.
goto "IceRink"
drag "Seal's ball" "Seal pup"
expect "Seal's ball" on "Seal pup"
tap "Snowman"
expect "Snowman" state IsInTapMode true
drag "Red stick" world 16.7 -4.9 0.2
expect "Blue fans" state IsInTapMode true
