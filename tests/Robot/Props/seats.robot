# A seat takes what is let go a little low, in a cabin too, and a cuddly toy that is hardly wider.
goto "MallGround"
drag "Banana" world 28.2 -2.7
expect "Banana" on "Elevator/Cabin seat"

# With a trolley before it, there is still room in the cabin.
discard "Banana"
shelf take "Pip" "Trolley"
shelf take "Bruno" world 33 -5
shelf close
drag "Trolley" "Elevator/Cabin seat"
wait 1.5
drag "Bruno" "Elevator/Cabin seat"
expect "Bruno" on "Elevator"

goto "FoodFactory"
drag "Ignatius" world 66 -5.2
drag "Shop Jumbo" world 62.7 -3.1
expect "Shop Jumbo" on "Taster's stool"
