# Eels power the pool party.
goto "WaterPark"
expect "Philippa" on "Eel pool"
expect "Depths" state BreathingCount 1

# Nobody bubbles in front of the glass, or while floating at the top.
drag "Makena" world 68.5 -3.6
wait 0.5
expect "Makena" not on "Eel pool"
expect "Depths" state BreathingCount 1
drag "Makena" world 68.3 2
expect "Makena" on "Eel pool"
wait 1
expect "Depths" state BreathingCount 1

drag "Eel" world 70.2 -0.4
wait 2.9
expect "Eel pool/Water" state Level 5
expect "Eel pool/Water" state IsPoolParty false
shot out/water-park/21-charging.png optional
expect "Eel pool/Water" state IsPoolParty true
expect "Puffer ball" state IsOn true
expect "Makena" state Expression Happy
wait 2
shot out/water-park/22-party.png optional

# One of two eels is enough, also after a restart.
drag "Violet eel" world 67 -0.5
expect "Eel pool/Water" state EelCount 2
drag "Eel" "Eel tub"
expect "Eel" state IsCrackling false
night
restart
goto "WaterPark"
expect "Eel pool/Water" state IsPoolParty true
tap "Violet eel"
wait 1
expect "Violet eel" state IsCrackling true
shot out/water-park/23-night.png optional

drag "Violet eel" world 66 -4.4
wait 0.5
expect "Eel pool/Water" state Level 0
expect "Eel pool/Water" state IsPoolParty false
expect "Art" state IsEnabled false
expect "Makena" state Expression Neutral
expect everything rests
