# A first visit to the post office and the gift room.
goto "PostOffice"
expect "Pelican/Waiting" state Active true
tap "Pelican/TV"
expect "Pelican/Screen" state Active false
tap "Pelican/Lid"
wait 0.5
tap "Claim button"
expect "Pelican/Screen" state Showing TvAnimations/GiftVideos/GiftSpawn_Common
expect "Hatbox present" on "Mat"

# A gift that is still in the pelican is on the mat after a restart.
wait 1
tap "Hatbox present"
tap "Claim button"
restart
goto "PostOffice"
expect "Holly present" on "Mat"
tap "Macaron box"
wait 0.5
drag "Rose macaron" "Posy/MouthMiddle"
wait 3
expect "Rose macaron" missing

# Thrown away wrapped, it is back here; opened, on its month's shelf.
drag "Holly present" "Bin"
expect "Holly present" missing
drag "Macaron box" "Bin"
expect "Macaron box" missing

# The counter: the scales, the stamps and the wrapping table.
expect "Farida" on "Counter"
tap "Bell"
tap "Spare rubber stamp"
drag "Sun stamp" "Stamps/Lower middle"
drag "Cat" "Wrapping table"
expect "Scales" state IsOn false
expect "Pet carton" on "Wrapping table"
wait 1
drag "Pet carton" "Scales"
expect "Scales" state IsOn true
drag "Toy to wrap" "Wrapping table"
expect "Toy to wrap" state Active false
tap "Giraffe parcel"
expect "Giraffe" state Active true

# The yard: a letter drops through the pillar box, and Tendai drives off with a parcel.
drag "Dog's letter" world 41.6 -1
wait 2
expect "Dog's letter" on "Floor"
drag "Tendai" "Van/Seat"
expect "Tendai" on "Van"
tap "Fish parcel"
expect "Fish" on "Van"
tap "Van/Shutter"
drag "Van" world 48 -4.6
wait 1
expect everything rests

tap "Gift room door"
wait 2
expect place "GiftRoom"
expect "Macaron box" on "Lift"
tap "Macaron box"
expect "Rose macaron" in "Macaron box"
tap "Down button"
restart
goto "GiftRoom"
expect "Lift" state ShelfIndex 4
expect "Rose macaron" in "Macaron box"

tap "Piñata"
tap "Bear box"
tap "Year wheel"
tap "Cracker"
drag "Cracker's crown" "Barnaby/HatSpot"
drag "Marisol" "Blue pouffe"
expect "Marisol" on "Blue pouffe"
wait 1
expect everything rests

tap "Door"
wait 2
expect place "PostOffice"
expect "Holly present" on "Mat"

# The next day brings the next gift.
date 2025-06-02
restart
goto "PostOffice"
expect "Pelican/Waiting" state Active true
tap "Pelican/Lid"
wait 0.5
tap "Claim button"
tap "Claim button"
wait 5
expect "Tower present" on "Mat"
expect "Pelican/Asleep" state Active true
tap "Dragon's egg"
expect "Baby dragon" on "Mat"
