# Ten minutes of several small children at once. Nothing may go wrong, be left in the air, or be lost.
goto "Home"
monkey 600
wait 5
expect everything rests
restart
goto "Home"
expect everything rests
expect "Big bed" exists   # Toys may have gone into the bin, and the cat along to another place; the bed cannot.

# Pip may have been put on the shelf. From another place, it shows him wherever he is.
goto "Yard"
shelf find "Pip"
expect "Pip" exists
