# The bin, the fridge's magnets, the coat rail, the popper and the present.
goto "Home"
drag "Apple" "Pedal bin"
expect "Apple" missing
drag "Star magnet" "Fridge/Lower left"
expect "Star magnet" on "Fridge/Lower left"
drag "Keys" "Coffee table"
expect "Keys" on "Coffee table"
drag "Backpack" "Coat rail/Right hook"
expect "Backpack" on "Coat rail"
expect "Backpack/Body" state State Hanging
tap "Party popper"
expect "Party popper" missing
tap "Present"
expect "Birthday robot" on "Wardrobe"

restart
goto "Home"
expect "Apple" on "Kitchen table"
expect "Star magnet" on "Fridge/Lower left"
expect "Backpack" on "Coat rail"
expect everything rests
