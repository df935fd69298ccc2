# A shift in the factory. With a window, pictures are left in out/factory.
goto "FoodFactory"
shot out/factory/01-first.png optional

# The waiting tomato becomes jam, which rides away with the tomato inside.
tap "Jumbo/Make"
wait 0.4
shot out/factory/02-sucking.png optional
wait 0.6
shot out/factory/03-swallowing.png optional
wait 1.5
shot out/factory/04-mixing.png optional
wait 1.05
shot out/factory/05-squeezing.png optional
wait 0.8
shot out/factory/06-done.png optional
expect "Waiting tomato" on "Line/Tomato jam"
expect "Waiting tomato" state Active false
expect "Jumbo" state IsRunning false
expect "Jumbo/Platform" state Light Off

# Pizza: flour offers it half done, and a tomato from the larder completes it.
drag "Delivered flour" "Jumbo/Zone"
expect "Jumbo" state CandidateCount 3
expect "First ingredient" state Lamp Yellow
expect "Second ingredient" state Lamp Green
expect "Jumbo/Make" state Active false
shot out/factory/07-half.png optional
drag "Tomato silo/Tomato" "Jumbo/Zone"
expect "Jumbo" state SelectedRecipeIndex 1
expect "First ingredient" state Lamp Green

# Paging wraps both ways, and is remembered.
tap "Previous recipe"
tap "Previous recipe"
expect "Jumbo" state SelectedRecipeIndex 3
restart
goto "FoodFactory"
expect "Jumbo" state SelectedRecipeIndex 3
tap "Next recipe"
tap "Next recipe"
expect "Jumbo" state SelectedRecipeIndex 1
expect "Trunk button" state Active true

# Quitting while they fly leaves the pizza on the belt, and nothing on the platform.
tap "Trunk button"
restart
goto "FoodFactory"
expect "Smiling pizza" on "Line"
expect "Delivered flour" state Active false
expect "Jumbo/Platform" state Light Off

# The cow fills a bottle, and that makes cheese. A wrong thing shows red for a while, and stays.
tap "Cow/Udder"
expect "Bottle under the cow" state Filled true
tap "Cow/Udder"
drag "Bottle under the cow" "Jumbo/Zone"
expect "Jumbo/Platform" state Light Success
drag "Thief" "Jumbo/Zone"
expect "Jumbo/Platform" state Light Error
shot out/factory/08-wrong.png optional
expect "Jumbo/Platform" state Light Success
tap "Jumbo/Make"
wait 4
expect "Bottle under the cow" on "Line/Waxed cheese"
expect "Thief" on "Jumbo"
expect "Jumbo/Platform" state Light Error

# The lever works the shaker. The belt is stopped, and the pizza packed.
tap "Lever"
expect "Shaker" state IsOn true
wait 1
shot out/factory/09-sprinkles.png optional
tap "Line/Stop"
restart
goto "FoodFactory"
expect "Shaker" state IsOn true
expect "Line" state Gear 0
drag "Smiling pizza" "Spare carton"
expect "Smiling pizza" in "Spare carton"

# Jumbo starts a standing belt, so that its products do not pile up.
drag "Tomato silo/Tomato" "Jumbo/Zone"
expect "Jumbo/Make" state Active true
tap "Jumbo/Make"
expect "Line" state Gear 1

# The larder has eggs and milk too, and the giant jar gives syrup.
drag "Hen/Egg" "Counter/Top"
drag "Milk shelf/Bottle of milk" "Counter/Top"
expect "Hen/Stock" state NumberOfDispenseObjects 6
tap "Giant jar/Spigot"
expect "Jar under the tap" state Filled true
shot out/factory/10-syrup.png optional
drag "Prize" "Bin"
expect "Prize" missing
expect everything rests
