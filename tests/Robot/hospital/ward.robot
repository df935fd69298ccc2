# The beds, the laundry, the ultrasound and the laboratory.
goto "Hospital"

# The bear wakes Tomaso, and sends him back to sleep.
expect "Tomaso" state IsAsleep true
tap "Bear bed"
expect "Tomaso" state IsAsleep false
restart
goto "Hospital"
wait 0.5
expect "Tomaso" on "Bear bed"
expect "Tomaso" state IsAsleep false
expect "Bear bed/Pet's place" state Active false
drag "Ward rabbit" "Cat bed"
tap "Cat bed"
expect "Ward rabbit" state IsAsleep true
wait 1
drag "Doctor Amara" "Bear bed"
expect "Bear bed/Refusal" state IsBeeping true
drag "Doctor Amara" world 39 -4.9
shot out/hospital/20-beds.png optional
tap "Bear bed"
expect "Tomaso" state IsAsleep true

# The pelican drops the laundry into the cart.
drag "Spare gown" "Pelican/Inside"
wait 0.15
shot out/hospital/21-laundry.png optional
expect "Spare gown" on "Laundry cart"

# A baby sleeps in the moon bed.
shelf take "Lulu" "Moon bed/Baby's place"
shelf close
expect "Lulu" state IsAsleep true
expect "Moon bed/Mattress" state Active false

# The ultrasound finds a baby.
drag "Tomaso" world 57 -4.9 1.5
expect "Bear bed/Pet's place" state Active true
drag "Maternity top" "Tomaso/ClothingSpot"
expect "Maternity top" state IsWorn true
tap "Ultrasound/Heart"
wait 0.1
expect "Ultrasound/Heart" state IsPlaying false
expect "Heart/Face" state CurrentFrame 1
shot out/hospital/21-heart.png optional
drag "Tomaso" "Ultrasound/Seat"
expect "Heart/Face" state CurrentFrame 0
tap "Ultrasound/Heart"
expect "Ultrasound/Heart" state IsPlaying true
expect "Ultrasound/Screen" not state CurrentFrame 0
wait 1
shot out/hospital/22-babies.png optional
restart
goto "Hospital"
expect "Lulu" state IsAsleep true
expect "Heart/Face" state CurrentFrame 0

# Either button holds the cold store open, and a knock does not.
tap "Cold store/Door"
wait 0.3
expect "Cold store/Door" state IsOn false
tap "High button"
expect "Cold store/Door" state IsOn true
tap "Low button"
tap "High button"
wait 0.5
expect "Cold store/Door" state IsOn true
drag "Blue germ dish" "Microscope/Stage"
expect "Blue germ dish" on "Microscope"
wait 1
shot out/hospital/23-laboratory.png optional
tap "Low button"
expect "Cold store/Door" state IsOn false
tap "Neon"
expect "Neon" state IsOn false
expect everything rests

# The owl still shows what lies under the microscope.
restart
goto "Hospital"
expect "Owl/Screen" state Showing "Films/Germ"
tap "Owl/Screen"
expect "Owl/Screen" state Showing "Films/Cell"
tap "Owl/Screen"
expect "Owl/Screen" state Showing "Films/Germ"
