# Somebody is made well, sick and well again. With a window, the steps leave pictures in out/hospital.
goto "Hospital"
shot out/hospital/01-first.png optional
expect "Emil" state IsSick true

# The doctor listens, and gives the red medicine.
down 1 "Amara's stethoscope"
move 1 world 9 -2.3 0.5
expect "Amara's stethoscope" state IsInTapMode true
wait 0.3
shot out/hospital/02-listening.png optional
move 1 world 6 -4.6 0.4
up 1
drag "Emil's medicine" "Emil/MouthMiddle"
expect "Emil" state IsSick false
restart
goto "Hospital"
expect "Emil" state IsSick false

# The wrong colour does not help; the right one does. The caterpillar offers the next of each.
drag "Shivery lolly" "Emil/MouthMiddle"
expect "Emil" state IsSick true
drag "Green medicine" "Emil/MouthMiddle"
wait 2
expect "Emil" state IsSick true
tap "Caterpillar/Head"
wait 0.3
shot out/hospital/03-chills.png optional
drag "Blue medicine" "Emil/MouthMiddle"
expect "Emil" state IsSick false
expect "Shivery lolly" on "Caterpillar"
expect "Blue medicine" on "Caterpillar"
drag "Fever pepper" "Doctor Amara/MouthMiddle"
expect "Doctor Amara" state IsSick true
wait 1
drag "Cure-all" "Doctor Amara/MouthMiddle"
expect "Doctor Amara" state IsSick false

# A plaster, the scales, and a ride.
tap "Plaster tin"
wait 1
drag "Nose plaster" "Emil/MaskSpot"
expect "Nose plaster" on "Emil"
drag "Poorly teddy" "Scales/Top"
expect "Poorly teddy" on "Scales"
drag "Emil" "Wheelchair"
expect "Emil" on "Wheelchair"
wait 1
shot out/hospital/04-wheelchair.png optional
drag "Wheelchair" world 12 -4.9
expect "Emil" on "Wheelchair"
expect "Wheelchair" at 12.2 -4.9

# A snack, and a restart while the next one is on its way.
tap "Snack machine/Middle"
wait 0.4
shot out/hospital/05-snack.png optional
expect "Heart biscuit" on "Snack machine"
wait 0.5
shot out/hospital/06-snack.png optional
tap "Snack machine/Right"
restart
goto "Hospital"
expect "Emil" on "Wheelchair"
tap "Snack machine/Right"
expect "Pudding pot" on "Snack machine"
expect everything rests
