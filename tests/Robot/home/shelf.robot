# Paging through everybody in another place leaves the home as it was; who is taken moves, with what they hold.
goto "Home"
expect "Mina" state Pose Sleeping
goto "Yard"
repeat 7
  shelf left
  shelf right
  shelf right
  shelf turn
end
restart
goto "Home"
expect "Mina" state Pose Sleeping
expect "Otto" state Pose Sitting
expect "Teddy" held by "Mina"
expect everything rests

goto "Yard"
shelf take "Otto"
shelf close
restart
goto "Home"
expect "Otto" missing
shelf take "Otto"
expect "Ice cream" held by "Otto"

# Escape closes the open shelf first, and only then leads out.
shelf open
key Escape
wait 2
expect place "Home"
expect "Shelf of characters" state IsOpen false
key Escape
expect place "GlobalMap"
