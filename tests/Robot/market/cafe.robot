# The robot cafe's machines. With a window, it leaves pictures in out/market.
goto "MallGround"

# Without its battery the belt stands, the radio and the lamp are off, and the screens are dark.
expect "Belt/Menu" state IsEnabled true
tap "Belt/Radio"
expect "Belt/Radio" state CurrentFrame 0
drag "Battery" world 42 -5
expect "Belt" state Gear 0
expect "Belt/Radio" state CurrentFrame 4
expect "Belt lamp" state IsOn false
shot out/market/no-power.png optional
restart
goto "MallGround"
wait 0.5
expect "Belt" state Gear 0
expect "Belt/Menu" state IsEnabled false
drag "Battery" "Belt/Socket/Hook"
expect "Belt" state Gear 1
expect "Belt lamp" state IsOn true
expect "Belt/Menu" state IsEnabled true
expect "Belt/Radio" state CurrentFrame 0

# A smoothie of the chosen flavour rides away. Leaving in mid-mix costs nothing.
tap "Smoothie robot/Flavour"
tap "Smoothie robot/Mix"
wait 0.5
restart
goto "MallGround"
expect "Smoothie robot" state RemainingSpawnCount 8
tap "Smoothie robot/Mix"
wait 0.6
shot out/market/mixing.png optional
tap "Smoothie robot/Mix"
expect "Banana smoothie" on "Belt"
wait 0.4
shot out/market/mixed.png optional
wait 2.5
expect "Smoothie robot" state RemainingSpawnCount 7
tap "Belt/Faster"
tap "Belt/Faster"
expect "Belt" state Gear 3
wait 2
tap "Belt/Stop"
expect "Belt" state Gear 0
tap "Belt/Slower"
expect "Belt" state Gear -1

# Cups that ride under the cloud are filled, and a plate under the potato gets chips.
tap "Soda"
tap "Belt/Slower"
wait 13
shot out/market/soda.png optional
expect "Riding cup" not state ClearAmount 0
tap "Soda"
tap "Belt/Stop"
drag "Crumpet" world 42.5 -5 1
drag "Crumpet plate" world 44.65 -1.3 1
expect "Cone of chips" in "Crumpet plate"

# A crumpet wakes the waiter, who holds things, also with folded arms.
drag "Crumpet" "Waiter/Head/Slot" 1
expect "Waiter" state IsAwake true
wait 1.6
drag "Syrup" "Waiter/RightHand" 2
expect "Syrup" held by "Waiter"
wait 0.5
shot out/market/waiter.png optional
tap "Waiter"
tap "Waiter/Head"
expect "Waiter" state IsAwake false
expect "Waiter" state IsAwake true
shot out/market/waiter-folded.png optional
restart
goto "MallGround"
expect "Waiter" state IsAwake true
expect "Syrup" held by "Waiter"

# The crocodile bakes one waffle at a time.
tap "Waffle maker"
wait 0.55
shot out/market/batter.png optional
restart
goto "MallGround"
tap "Toaster"
tap "Waffle maker"
wait 3
shot out/market/baking.png optional
expect "Waffle maker" state IsBaking false
tap "Waffle maker/Button"
wait 0.5
expect "Waffle maker" state RemainingSpawnCount 5
shot out/market/waffle.png optional
drag "Waffle" "Tayo/MouthMiddle"
expect "Waffle" missing
expect "Waffle maker" state RemainingSpawnCount 6

# The whale washes until it is tapped again.
tap "Dishwasher/Hood"
wait 1.5
expect "Dishwasher/Hood" state IsShaking true
shot out/market/washing.png optional
tap "Dishwasher/Hood"
wait 0.3
shot out/market/washed.png optional
wait 0.5
tap "Dishwasher/Hood"
wait 1
restart
goto "MallGround"
drag "Strawberry" "Cog table"
expect "Strawberry" on "Cog table"
