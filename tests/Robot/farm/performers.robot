# The choir, the sheep of the sky, the scarecrow and the cock. With a window, pictures are left in out/farm.
goto "Farm"
shot out/farm/show-1.png optional

# The rain makes a seedling a ripe plant, and a seed another.
expect "Fifth patch/Soil" state HasProduce false
tap "Cloud sheep"
expect "Rainbow" state Active true
wait 3
shot out/farm/show-2.png optional
wait 6
expect "Fifth patch/Soil" state HasProduce true
tap "Cloud sheep"
expect "Rainbow" state Active false
tap "Scarecrow"
wait 0.9
shot out/farm/show-3.png optional

tap "Singing radish"
wait 1
tap "Conductor"
wait 0.1
expect "Singing aubergine" state IsInTapMode true
expect "Singing corn" state IsInTapMode true
wait 0.8
shot out/farm/show-4.png optional
wait 5

# The cock wakes the sun, and lets it shine by day.
night
wait 3
shot out/farm/show-5.png optional
tap "Cock"
wait 5
expect "Sky" state ShowsDay true
tap "Cock"
wait 5
expect "Sky" state ShowsDay true
shot out/farm/show-6.png optional
