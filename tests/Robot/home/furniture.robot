# Furniture stays where a child puts it, also before the breakfast and the television.
goto "Home"
drag "Green chair" world 14 -5
drag "Armchair" world 25 -5
expect everything rests
expect "Green chair" at 14 -5
expect "Armchair" at 25 -5
