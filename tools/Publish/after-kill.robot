# What a kill during a save must leave: the apple where it was before that save, or after it.
goto "Home"
expect "Apple" exists
expect everything rests
goto "Start"
goto "Home"
expect "Apple" exists
