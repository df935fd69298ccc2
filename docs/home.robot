# Makes the README's picture:  ./play --robot docs/home.robot --size 1920x1080
goto "Home"
tap "Radio"
wait 2.5
shot docs/home.png
