# A visit to the hairdresser's: the machine, dye, chalk and the basin, scissors, shaver and the barber's chair.
goto "MallRoof"
drag "Mr Osei" "Barber's chair"

# With nobody under it, the dome only floats back.
tap "Dome"
wait 0.3
expect "Jellyfish" state IsBusy false

# A tap gives the style in the middle of the wheel, and the cut keeps the dye.
drag "Coralie" "Jellyfish/Seat"
down 1 "Rose dye"
move 1 "Coralie/HairSpot" 0.4
wait 0.6
move 1 "Cabinet" 0.3
up 1
expect "Coralie" state DyeType Real
tap "Next style"
tap "Dome"
expect "Coralie" state Haircut hair-mohawk
expect "Coralie" state DyeType Real

# Under the dome she can't be taken away, and quitting there locks nobody. The wheel keeps its second picture.
drag "Coralie" "Crab" 0.3
expect "Coralie" on "Jellyfish"
restart
goto "MallRoof"
expect "Jellyfish" state Center 1
expect "Coralie" state Haircut hair-mohawk
expect "Dome" at 20.3 -0.4

# Pulled down to the hair, it works too. It goes round the wheel's end, to a bald head and back.
repeat 6
tap "Last style"
end
down 1 "Dome"
move 1 "Jellyfish/Seat" 0.6
up 1
expect "Coralie" state Haircut hair-bald
expect "Jellyfish" state IsBusy false
tap "Next style"
tap "Dome"
expect "Coralie" state Beard beard-moustache
expect "Jellyfish" state IsBusy false
tap "Last style"
tap "Last style"
tap "Dome"
expect "Coralie" state Haircut hair-bunches
expect "Jellyfish" state IsBusy false

# The mirror that follows the last beard brings back her own look.
repeat 5
tap "Next style"
end
tap "Dome"
expect "Coralie" state Haircut hair-beehive
expect "Coralie" state Beard none
expect "Jellyfish" state IsBusy false

# Chalk washes out under the whale's shower.
down 1 "Sea chalk"
move 1 "Coralie/HairSpot" 0.4
wait 0.6
move 1 "Cabinet" 0.3
up 1
expect "Coralie" state DyeType Washable
drag "Coralie" world 6 -4.6
tap "Whale/Shower"
down 1 "Coralie"
move 1 world 3.3 -3.5 0.4
wait 2.5
up 1
expect "Coralie" state DyeType Real

# Shampoo takes out the dye too.
drag "Coralie" world 6 -4.6
down 1 "Bubble shampoo"
move 1 "Coralie/HairSpot" 0.4
wait 0.8
move 1 world 3 -5 0.3
up 1
expect "Coralie" state DyeType None

# A headscarf stays on under the dome.
drag "Coralie" world 6 -4.6
shelf take "Samira" "Jellyfish/Seat"
shelf close
tap "Next style"
tap "Dome"
wait 3
expect "Jellyfish" state IsBusy false
expect "Samira" state Haircut hair-scarf

# Mr Osei is pumped up, shaved and trimmed.
down 1 "Barber's chair/Up"
wait 1
up 1
expect "Barber's chair" state Height 1.8
down 1 "Shaver"
move 1 "Mr Osei/MaskSpot" 0.3
wait 0.9
move 1 "Trolley" 0.3
up 1
expect "Mr Osei" state Beard none
down 1 "Scissors"
move 1 "Mr Osei/HairSpot" 0.3
wait 1.5
move 1 "Trolley" 0.3
up 1
expect "Mr Osei" state Haircut hair-tousled
restart
goto "MallRoof"
expect "Mr Osei" state Beard none
expect "Mr Osei" state Haircut hair-tousled
expect "Mr Osei" on "Barber's chair"
expect everything rests
