# What is thrown away comes back: a place's own things where they were authored, and what people own in the storage.
goto "Home"
drag "Teddy" world 20 -4.8
discard "Teddy"
discard "Sponge"
expect "Teddy" missing
restart
goto "WorldStorage"
expect "Teddy" on "Lost property"
expect "Sponge" on "Lost property"
expect everything rests
drag "Teddy" world 6 -5

goto "Home"
expect "Teddy" missing
goto "WorldStorage"
expect "Teddy" at 6 -5
expect "Sponge" on "Lost property"
