# One thing to a hook, magnets on the fridge, and a skateboard that is a table only on the ground.
goto "TryAttaching"
expect "Keys" on "Coat rail/Left hook"
drag "Raincoat" "Coat rail/Middle hook"
expect "Raincoat" on "Coat rail/Middle hook"
expect "Raincoat" state ItemAnimator.State Hanging
drag "Winter coat" "Coat rail/Middle hook"
wait 1
expect "Winter coat" not on "Coat rail"
drag "Winter coat" world 7.8 -5.3
drag "Cap" "Coat rail/Right hook"
expect "Cap" on "Coat rail/Right hook"

# The locker's hook is out of reach until the door is open.
drag "Shopping bag" "Locker/Hook"
expect "Shopping bag" on "Floor"
tap "Locker/Door"
wait 0.5
drag "Shopping bag" "Locker/Hook"
expect "Shopping bag" on "Locker/Hook"

drag "Heart magnet" "Fridge/Middle left"
expect "Heart magnet" on "Fridge/Middle left"
drag "Cup" "Fridge/Top right"
expect "Cup" not on "Fridge/Magnets"

drag "Cup" "Skateboard" 2
expect "Cup" on "Skateboard"
drag "Cup" world 13.4 -5.3
drag "Skateboard" "High hook"
expect "Skateboard" on "High hook"
expect "Skateboard" state ToggleableItemSurface.State Off
tap "Fridge/Door"
wait 0.5

restart
goto "TryAttaching"
expect "Raincoat" on "Coat rail/Middle hook"
expect "Raincoat" state ItemAnimator.State Hanging
expect "Skateboard" state ToggleableItemSurface.State Off
tap "Fridge/Door"
expect "Heart magnet" on "Fridge/Middle left"
wait 0.5
drag "Heart magnet" "Waste basket"
expect "Heart magnet" missing
drag "Skateboard" world 11.6 -5.2
expect "Skateboard" state ToggleableItemSurface.State On
expect everything rests
