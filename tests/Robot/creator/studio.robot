# From the studio into the creator and back: the machine comes on, and the new character waits on the shelf.
goto "CharacterCreatorLocation"
expect everything rests
expect "Mixer" state IsOn false
tap "Booth"
expect place "CharacterCreator"
expect "Creator" state State Customization
wait 1.3
tap "Kid"
tap "Done"
expect "Slot0" state HasFocus true
wait 0.5
key Escape
expect place "CharacterCreatorLocation"
expect "Mixer" state IsOn true
expect "Stars" state IsOn true
expect "Avatar 1" on "Sidewalk"
shelf take "Avatar 1"
shelf close
drag "Top hat" "Avatar 1/HatSpot"
restart
goto "CharacterCreatorLocation"
expect "Top hat" on "Avatar 1"

# With somebody made, the creator opens on the slots, and nothing that fingers do there breaks it.
tap "Creator button"
expect place "CharacterCreator"
expect "Creator" state State Slots
