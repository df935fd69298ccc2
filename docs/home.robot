# Makes the README's picture:  ./play --robot docs/home.robot --size 1920x1080
goto "Home"
tap "Fridge/Door"
tap "Stove/Knobs"
drag "Egg" "Pan"
drag "Cat" world 7.5 -4.9
drag "Otto" "Green chair"
scroll 0.8
tap "Toaster"
wait 1.2
shot docs/home.png
