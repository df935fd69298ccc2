# Shopping, from the shelves to the gate. With a window, it leaves pictures in out/market.
goto "MallGround"
shot out/market/first.png optional
expect "Dolores" on "Checkout"

tap "Chiller/Bear"
tap "Chiller/Door"
drag "Berry yoghurt" "Basket"
expect "Berry yoghurt" in "Basket"
shot out/market/chiller.png optional
tap "Eggs"
expect "Egg" exists
drag "Pineapple" "Trolley/Inside"
expect "Pineapple" in "Trolley"
drag "Tayo" "Trolley/Seat" 2
expect "Tayo" on "Trolley"

# The belt carries it to the scanner, also over a restart.
drag "Peach" world 15 -2.6
wait 1.5
restart
goto "MallGround"
expect "Peach" moves
wait 1
expect "Checkout/Till" state IsBeeping true

# The cat takes money and nothing else, and its drawer stays open.
drag "Banknote" world 21.05 -1.3
expect "Banknote" missing
expect "Cash desk/Till" state IsOn true
wait 0.2
shot out/market/till.png optional
drag "Bank card" world 21.05 -1.3 2
wait 1
expect "Bank card" exists
tap "Purse"
expect "Purse" state RemainingSpawnCount 5
restart
goto "MallGround"
expect "Cash desk/Till" state IsOn true
drag "Coin in the till" world 21.05 -1.3
expect "Coin in the till" missing
drag "Dropped coin" world 21.05 -3.1
expect "Dropped coin" in "Cash desk"

# The gate rings at what is carried through.
down 1 "Shopping bag"
move 1 world 24 -3.5 0.4
expect "Gate" state IsBeeping true
up 1
drag "Stray tin" "Shop bin"
expect "Stray tin" missing
