# The rooms change places. Whatever stands or sits on a piece of furniture comes along, and is still there after a restart.
goto "Home"
drag "Sofa" world 71.4 -4.4 3
expect "Rosa" on "Sofa"
drag "Bruno" "Big bed" 3
drag "Big bed" world 20.2 -4 3
expect "Bruno" on "Big bed"
drag "TV stand" world 36.2 -3.9 3
expect "Television" on "TV stand"
drag "Pip" "Cot" 3
drag "Cot" world 24.6 -3.9 3
expect "Pip" on "Cot"
drag "Armchair" world 41.5 -3.9 3
expect "Cat" on "Cat cushion"
wait 3

drag "Pink bed" world 64.5 -4.2 3
expect "Mina" on "Pink bed"
drag "Blue bed" world 7 -4.9 3
expect "Dinosaur" on "Blue bed"
drag "Coffee table" world 46.2 0 3
expect "Coffee table" on "Loft"
expect "Teapot" on "Coffee table"
drag "Floor lamp" world 60.5 -4.2 3
drag "Otto" "Green chair" 3
drag "Green chair" world 28.6 -4.2 3
expect "Otto" on "Green chair"
drag "Potty" world 68 -5 3
drag "Laundry basket" world 11 -4.9 3
expect "Rattle" in "Laundry basket"
drag "Blue stool" "Coffee table" 3
expect "Blue stool" on "Coffee table"
wait 3

# A mat that is let go before the wardrobe would be lost behind it, but must come down all the same.
drag "Bath mat" world 33.1 0 3
expect "Bath mat" on "Floor"

# A rug is pulled along with all that is on it.
drag "Blue rug" world 52.5 -4.6 3
expect "Toy train" on "Blue rug"
drag "Toadstool" world 56 -4.9 3
expect "Gnome" on "Toadstool"
drag "Pedal bin" world 46 -4.6 3
drag "Spade" "Pedal bin" 2
expect "Spade" missing
night
wait 5

restart
goto "Home"
expect "Rosa" on "Sofa"
expect "Bruno" state Pose Sleeping
expect "Otto" on "Green chair"
expect "Pip" on "Cot"
expect "Blue stool" on "Coffee table"
expect "Toy train" on "Blue rug"
expect "Spade" in "Red bucket"
expect everything rests
day
tap "Toaster"
wait 2
