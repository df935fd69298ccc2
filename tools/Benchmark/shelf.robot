# What the shelf costs; big-town plays it with 78 people.
goto "Home"
wait 10
stats before.json
shelf open
stats opening.json
repeat 6
  shelf right
end
stats changing-chunks.json
shelf close
shelf open
stats opening-again.json
