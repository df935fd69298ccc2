# What the shelf costs with the whole cast.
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
