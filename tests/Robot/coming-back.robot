# What a child leaves behind is there next time, whole and in sight: the robot only touches what nothing covers.
goto "Home"
drag "Toaster" "Pedal bin"
expect "Toaster" missing
drag "Radio" world 7.3 -1.5
expect "Radio" on "Counter"
tap "Present"
expect "Birthday robot" on "Wardrobe"
goto "WorldStorage"
goto "Home"
shot out/coming-back.png optional
expect "Toaster" on "Counter"
expect "Radio" on "Counter"
expect "Present" missing
drag "Toaster" world 12 -4.8
drag "Radio" world 16 -4.8
drag "Birthday robot" world 34 -4.8

# What is thrown away comes back: a place's own things where they were authored, and what people own in the storage.
drag "Teddy" world 20 -4.8
discard "Teddy"
discard "Sponge"
discard "Birthday robot"
expect "Teddy" missing
restart
goto "WorldStorage"
expect "Teddy" on "Lost property"
expect "Sponge" on "Lost property"
expect everything rests
drag "Teddy" world 6 -5

goto "Home"
expect "Teddy" missing
tap "Present"
expect "Birthday robot" on "Wardrobe"
goto "WorldStorage"
expect "Teddy" at 6 -5
expect "Sponge" on "Lost property"
