# The moonflowers open at night, the stable's bat goes hunting, and a bowl looks as empty as it is.
goto "Home"
expect "Moonflower 1/Bloom" state IsShown false
expect "Cat bowl/Heap" state Active true
repeat 3
tap "Cat bowl"
wait 0.6
end
expect "Cat bowl/Heap" state Active false
discard "Fish snack"
expect "Cat bowl/Heap" state Active true

night
wait 3.2
expect "Moonflower 1/Bloom" state IsShown true
goto "Stable"
expect "Bat/Asleep" state Active false
day
wait 3.2
expect "Bat/Asleep" state Active true
