# Zuri carries a basket of tomatoes from the field to the factory, and gets jam.
goto "Farm"
down 1 "Basket"
move 1 world 25 -3.6 0.3
expect "Basket/Tomato" in "Basket"
move 1 world 26.3 -5.6 0.3
up 1
drag "Basket" "Zuri/RightHand"
shelf put "Zuri"
goto "FoodFactory"
discard "Waiting tomato"
shelf take "Zuri" world 26.5 -5
shelf close
drag "Zuri/Basket" "Jumbo/Zone"
expect "Jumbo/Make" state Active true
tap "Jumbo/Make"
wait 4
expect "Line/Tomato jam/Tomato" exists
expect "Basket" on "Jumbo"
restart
goto "FoodFactory"
expect "Line/Tomato jam/Tomato" exists
expect "Basket/Tomato" in "Basket"
