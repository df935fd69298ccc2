# The rooms change places. Whatever stands or sits on a piece of furniture comes along, and is still there after a restart.
goto "Home"
drag "Sofa" world 72.4 -4.4 3
expect "Rosa" on "Sofa"
drag "Big bed" world 19.5 -4 3
expect "Finn" on "Big bed"
drag "Bookcase" world 31.9 -3.9 3
expect "Goldfish bowl" on "Bookcase"
drag "TV stand" world 34.6 -3.9 3
expect "Television" on "TV stand"
drag "Cot" world 24.5 -3.9 3
expect "Lulu" on "Cot"
drag "Armchair" world 40.2 -3.9 3
expect "Cat" on "Cat cushion"
wait 3

drag "Pink bed" world 64.5 -4.2 3
expect "Bunny" on "Pink bed"
drag "Coffee table" world 44.3 0 3
expect "Coffee table" on "Loft"
expect "Teapot" on "Coffee table"
drag "Bench" world 11 -3.9 3
expect "Albert" on "Bench"
drag "Floor lamp" world 60.5 -4.2 3
drag "Rocking horse" world 15 -4.9 3
expect "Tilda" on "Rocking horse"
drag "Potty" world 68 -5 3
drag "Laundry basket" world 6 -4.9 3
expect "Rattle" in "Laundry basket"
drag "Blue stool" "Coffee table" 3
expect "Blue stool" on "Coffee table"
wait 3

# A mat that is let go before the wardrobe would be lost behind it, but must come down all the same.
drag "Bath mat" world 28.7 0 3
expect "Bath mat" on "Floor"

# A rug is pulled along with all that is on it.
drag "Blue rug" world 50.5 -4.6 3
expect "Toy train" on "Blue rug"
drag "Toadstool" world 54 -4.9 3
expect "Gnome" on "Toadstool"
drag "Pedal bin" world 62 -5 3
drag "Snail" "Pedal bin" 2
expect "Snail" missing
night
wait 5

restart
goto "Home"
expect "Rosa" on "Sofa"
expect "Finn" state Pose Sleeping
expect "Ada" on "Bench"
expect "Lulu" on "Cot"
expect "Blue stool" on "Coffee table"
expect "Toy train" on "Blue rug"
expect "Snail" on "Floor"
expect everything rests
day
tap "Toaster"
wait 2
