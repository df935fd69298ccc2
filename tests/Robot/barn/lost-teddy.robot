# Mina's teddy goes into the school's bin, and turns up on the barn's counter.
goto "Home"
shelf put "Mina"
goto "School"
shelf take "Mina"
shelf close
drag "Mina/Teddy" "Art bin/Opening" 1
expect "Mina/Teddy" missing
goto "WorldStorage"
expect "Teddy" on "Lost property"
expect everything rests
shot out/barn/teddy.png optional
restart
goto "WorldStorage"
expect "Teddy" on "Lost property"

# There is only one teddy: once it is taken off the counter, no other turns up.
drag "Teddy" "Loft bale"
goto "Home"
expect "Teddy" missing
goto "WorldStorage"
expect "Teddy" not on "Lost property"
expect everything rests
