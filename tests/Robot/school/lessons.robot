# A day of lessons, lunch and sports. With a window, pictures are left in out/school.
goto "School"
tap "Bell"

# The sum is answered in chalk, and slides are shown.
drag "Bisa" "Back chair" 1.5
expect "Bisa" on "Back chair"
tap "Globe"
down 1 world 20.55 2.05
move 1 world 20.85 2 0.1
move 1 world 20.65 1.85 0.1
move 1 world 20.85 1.7 0.1
move 1 world 20.55 1.6 0.1
up 1
tap "Projector"
expect "Screen/Slide" state StepTappable.CurrentFrame 1
wait 0.5
tap "Clicker"
expect "Screen/Slide" state StepTappable.CurrentFrame 2
tap "Cat locker/Door"
tap "Desk/Drawer"
wait 0.5
shot out/school/10-slides.png optional
drag "Ruler" "Cat locker/Board"
expect "Ruler" on "Cat locker"
tap "Cat locker/Door"
expect "Cat locker/Board" state IsEnabled false
tap "Screen"
expect "Screen/Slide" state IsShowing false
tap "Frog locker/Door"
wait 0.5
shot out/school/11-doodle.png optional
tap "Clicker"
expect "Screen" state IsOn true
drag "Lab coat" "Bisa/ClothingSpot"
drag "Goggles" "Bisa/MaskSpot"
drag "Mortarboard" "Emeric/HatSpot"
expect "Lab coat" state IsWorn true

# Experiments.
drag "Bisa" world 37.3 -4.9 1.5
drag "Foaming potion" "Burner"
expect "Foaming potion" state IsBoiling true
tap "Burner"
expect "Foaming potion" state IsBoiling false
repeat 3
tap "Volcano"
end
expect "Volcano" state StepTappable.CurrentFrame 3
tap "Generator"
expect "Generator/Needle" moves
tap "Saucer"
expect "Saucer" state RemainingSpawnCount 4
wait 1
shot out/school/12-experiments.png optional

# The rocket stays behind its glass until all five buttons are on, also over a restart.
tap "Red button"
tap "Yellow button"
tap "Green button"
tap "Blue button"
expect "Machine" state ActiveAmount 4
tap "Machine/Door"
restart
goto "School"
expect "Machine" state ActiveAmount 4
expect "Machine/Door" state IsOn false
expect "Screen/Slide" state StepTappable.CurrentFrame 3
tap "Purple button"
expect "Machine/Door" state IsOn true
wait 1
tap "Machine/Lever"
expect "Machine/Lights" state IsPlaying true
wait 0.3
shot out/school/13-machine.png optional
drag "Moon rocket" world 45.5 -4.8
tap "Moon rocket"
expect "Moon rocket" state IsOn true
tap "Purple button"
expect "Machine/Door" state IsOn false

# Lunch.
drag "Bisa" "Lime stool" 1.5
drag "Painter's beret" world 48.8 -4
drag "Colander" "Bisa/HatSpot"
expect "Colander" on "Bisa"
drag "Fish fingers" "Bisa/MouthMiddle"
expect "Fish fingers" missing
expect "Food fight" state StainCount 0
tap "Lunch robot"
wait 9
shot out/school/14-food-fight.png optional
expect "Lunch robot" state IsOn false
expect "Food fight" state FoodInTheAir 0
down 1 "Mop"
repeat 3
move 1 world 49 -4.6 1.5
move 1 world 56 -4.6 1.5
end
up 1
expect "Food fight" not state StainCount 20
shot out/school/15-calm.png optional

# Sports.
tap "Stopwatch/Start"
expect "Time board" state IsRunning true
tap "Ball machine"
expect "Red ball" state Active true
wait 1
drag "Red ball" "Ball machine/Funnel"
expect "Ball machine" state RemainingSpawnCount 3
drag "Teo" "Skateboard"
expect "Teo" on "Skateboard"
drag "Teo" "Seesaw/Left seat"
drag "Basketball" "Skateboard"
expect "Basketball" on "Skateboard"
expect "Rag star/Body" state CurrentFrame 1
expect "Seesaw" state CurrentState 1
drag "Emeric" "Seesaw/Right seat" 2
expect "Seesaw" state CurrentState -1
restart
goto "School"
expect "Teo" on "Seesaw"
expect "Emeric" on "Seesaw"
expect "Seesaw" state CurrentState -1
drag "Bisa" "Trampoline" 1.5
wait 1
shot out/school/16-yard.png optional
drag "Emeric" world 64 -5
expect "Seesaw" state CurrentState 1
wait 1
shot out/school/17-off-the-seesaw.png optional
