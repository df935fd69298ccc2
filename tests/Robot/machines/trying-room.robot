# Two locked cupboards, and an oven that bakes one loaf at a time.
goto "TryMachines"
tap "Lever cupboard"
expect "Lever cupboard/Locked door" state Tappable.IsOn false
tap "Left lever"
expect "Left star/Light" state Active true
expect "Middle star/Light" state Active false
tap "Middle lever"
shot out/machines/one-to-go.png optional
tap "Right lever"
expect "Lever cupboard/Locked door" state Tappable.IsOn true
wait 1
shot out/machines/open.png optional
restart
goto "TryMachines"
expect "Lever cupboard/Locked door" state Tappable.IsOn true
expect "Right star/Light" state Active true
tap "Right lever"
expect "Lever cupboard/Locked door" state Tappable.IsOn false

# Any apple will do, but no other duck.
drag "Other apple" "Basket/Inside"
drag "Other duck" "Table"
wait 0.3
expect "Food cupboard" state FulfilledCount 1
drag "Duck" "Table"
expect "Food cupboard/Locked door" state Tappable.IsOn true
restart
goto "TryMachines"
expect "Food cupboard/Locked door" state Tappable.IsOn true
drag "Other apple" world 20 -5.4
expect "Food cupboard/Locked door" state Tappable.IsOn false

tap "Oven"
wait 1
tap "Oven"
shot out/machines/baking.png optional
expect "Oven" state IsBaking true
wait 5
expect "Oven" state IsBaking false
shot out/machines/baked.png optional
drag "Bread" world 18 -5.4
expect "Oven" state RemainingSpawnCount 5
expect everything rests
