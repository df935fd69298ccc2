# A look through the telescope, and three levers that wake the visitors' ship.
goto "Crater"
expect "Peach asteroid/Rock" moves
tap "Telescope"
tap "Telescope"
drag "Minty planet" "Rack/Middle"
expect "Minty planet" on "Rack"
drag "Comet helmet" "Xiulan/HatSpot"
drag "Comet suit" "Xiulan/ClothingSpot"
expect "Comet helmet" on "Xiulan"
wait 1
shot out/crater/08-observatory.png optional

tap "Lolly robot"
tap "Coral lever"
tap "Sea lever"
restart
goto "Crater"
expect "Ship/Sea lamp" state Active true
expect "Ship/Gold lamp" state Active false
expect "Ship/Hatch" state IsOn false

# The shut hatch keeps its cargo.
tap "Dish"
drag "Pink peepers" world 74 -5
down 1 world 72.8 -1.8
move 1 world 68 -4 0.3
up 1
expect "Moonling" on "Ship"

tap "Gold lever"
expect "Ship/Hatch" state IsOn true
wait 1
shot out/crater/09-ship.png optional
drag "Moonling" world 68 -4.8
expect "Moonling" not on "Ship"
tap "Coral lever"
expect "Ship/Hatch" state IsOn false
drag "Pea tube" "Rides' bin"
expect "Pea tube" missing
expect everything rests
