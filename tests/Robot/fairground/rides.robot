# Jomo and Winifred try every ride. With a window, pictures are left in out/fairground.
goto "Fairground"
shot out/fairground/01-first.png optional
expect "Jomo" on "Yellow basket"
expect "Winifred" on "Ladybird car"

# Whoever sits down leaves the load of the basket above alone.
drag "Winifred" "Coral basket/Seat"
expect "Winifred" on "Coral basket"
wait 1
expect "Prize banana" on "Rose basket"

tap "Fireworks"
expect "Jomo" state Expression Surprised
drag "Winifred" "Fish pole/Seat"
expect "Winifred" on "Fish pole"

# Baskets, mounts and cars have faces, which giggle or quack even while somebody rides.
tap "Yellow basket/Face"
expect "Yellow basket/Face" state IsInTapMode true
tap "Swan pole/Mount/Face"
expect "Swan pole/Mount/Face" state IsInTapMode true
tap "Frog car/Tub/Face"
expect "Frog car/Tub/Face" state IsInTapMode true

tap "Wheel desk/Play"
expect "Big wheel" state IsRunning true
expect "Jomo" moves
wait 1.5
expect "Yellow basket" state AreHandsUp false
down 1 "Wheel desk/Handle"
move 1 world 48.2 1 0.2
up 1
expect "Wheel desk/Lever" state SliderValue 1
expect "Yellow basket" state AreHandsUp true

tap "Carousel desk/Switch"
down 1 "Carousel desk/Handle"
move 1 world 36.4 1 0.2
up 1
expect "Fish pole" state AreHandsUp true
scroll 0.25
night
wait 3.4
shot out/fairground/02-night.png optional

# Both run on after a restart, at the same speed and with their riders.
restart
goto "Fairground"
day
expect "Wheel desk/Lever" state SliderValue 1
expect "Yellow basket" state AreHandsUp true
expect "Fish pole" state AreHandsUp true
expect "Jomo" on "Yellow basket"
expect "Winifred" on "Fish pole"
expect "Prize banana" on "Rose basket"

# A rider who is lifted onto the shelf at full speed calms down.
expect "Winifred" state HandsUp true
shelf put "Winifred"
expect "Winifred" state HandsUp false
expect "Winifred" state Expression Neutral
shelf take "Winifred" world 35 -4.8
shelf close
tap "Wheel desk/Pause"
expect "Wheel desk/Play" state Tappable.IsOn false
tap "Carousel desk/Switch"
expect "Yellow basket" state AreHandsUp false
expect "Fish pole" state AreHandsUp false
wait 2.5
expect "Fish pole" not moves

drag "Jomo" "Ladybird car/Seat"
expect "Jomo" on "Ladybird car"
drag "Winifred" "Frog car/Seat"
expect "Winifred" on "Frog car"
drag "Florian" "Bee car/Seat"
expect "Florian" on "Bee car"
tap "Coaster desk/Switch"
expect "Ladybird car" state AreHandsUp true
tap "Dragon's head"
wait 0.6
shot out/fairground/04-coaster.png optional
wait 0.9
shot out/fairground/05-coaster.png optional
wait 1.3
shot out/fairground/06-coaster.png optional
restart
goto "Fairground"
expect "Jomo" on "Ladybird car"
expect "Winifred" on "Frog car"
expect "Jomo" moves
tap "Coaster desk/Switch"
expect "Coaster/Body" state CurrentSpeed 0

drag "Jomo" "Red bumper car/Seat"
expect "Jomo" on "Red bumper car"
drag "Bunny balloon" "Jomo"
expect "Bunny balloon" held by "Jomo"
drag "Red bumper car" world 57 -4.9
expect "Jomo" on "Red bumper car"
drag "Fallen can" "Third can"
expect "Fallen can" on "Third can"
shot out/fairground/07-bumper.png optional
drag "Bunny balloon" "Balloon cart/Top hook"
expect "Bunny balloon" on "Balloon cart"
expect everything rests
