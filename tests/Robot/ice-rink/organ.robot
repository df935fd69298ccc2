# The bear plays his tune on the singing icicles, and then lets it snow. With a window, pictures are left in out/rink.
goto "IceRink"
shot out/rink/organ-1.png optional
tap "Third pipe"
expect "Third pipe" state IsInTapMode true
wait 1
tap "Organ bear"
expect "First pipe" state IsInTapMode true
expect "Sixth pipe" state IsInTapMode true
shot out/rink/organ-2.png optional
wait 3.6
shot out/rink/organ-3.png optional
expect "Red fans" state IsInTapMode true
shot out/rink/organ-4.png optional
wait 2
expect "Organ bear" state IsInTapMode false

tap "Owl"
wait 0.6
shot out/rink/owl.png optional
tap "Hedgehog"
wait 0.7
shot out/rink/hedgehog-1.png optional
wait 0.8
shot out/rink/hedgehog-2.png optional
tap "Snow bunnies"
tap "Igloo"
drag "Igloo's book" "Anouk"
drag "Green mug" "Igloo/Shelf"
shot out/rink/igloo.png optional
restart
goto "IceRink"
expect "Green mug" on "Igloo"
expect "Igloo" state SceneLamp.Tappable.State Off
expect everything rests
