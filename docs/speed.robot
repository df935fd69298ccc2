# What the home costs; speed.md has the command and the last figures.
goto "Home"
stats out/speed/entering.json

# The first seconds compile code and make meshes.
wait 10
stats out/speed/warming-up.json
wait 20
stats out/speed/watching.json

tap "Radio"
tap "Television/Button"
stats out/speed/switching-on.json
night
wait 3.5
stats out/speed/dusk.json
drag "Mina" world 62 -4.8 2
drag "Mina" world 8 -4.8 2
stats out/speed/first-sight-at-night.json
repeat 3
  drag "Mina" world 62 -4.8 2
  drag "Mina" world 8 -4.8 2
end
stats out/speed/carrying-at-night.json

key Escape
expect place "GlobalMap"
goto "Home"
stats out/speed/coming-back.json
