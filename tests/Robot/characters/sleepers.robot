# What a sleeper holds or wears stays there after a still press, and pyjamas are put on in bed.
goto "Home"
drag "Mina" "Big bed/Mattress"
expect "Mina" on "Big bed"
wait 1
down 1 "Teddy"
wait 0.6
up 1
expect "Teddy" held by "Mina"
drag "Pyjamas" "Mina/ClothingSpot"
expect "Pyjamas" on "Mina"
expect "Mina" on "Big bed"

goto "Hospital"
down 1 "Head bandage"
wait 0.6
up 1
wait 1
expect "Head bandage" on "Tomaso"

# Nor does a still press leave anybody beside the seesaw, which tips at once.
goto "School"
down 1 "Teo"
wait 0.6
up 1
wait 1
expect "Teo" on "Seesaw"
