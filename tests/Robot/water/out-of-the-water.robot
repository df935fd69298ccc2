# Whoever comes out of the water is seen: on the boat from every height, while held and after.
goto "Harbour"
drag "Keanu" world 36.5 -4.4
wait 0.5
down 1 "Keanu/Head"
move 1 0.80 0.62 0.6
shot out/water/keanu-held.png optional
up 1
expect "Keanu" on "Boat"
shot out/water/keanu-on-deck.png optional

drag "Keanu" world 36.5 -4.4
expect "Keanu" not on "Boat"
down 1 "Keanu/Head"
move 1 0.80 0.76 0.6
up 1
expect "Keanu" on "Boat"

# From the dry jetty too.
drag "Keanu" world 31 -2.7
expect "Keanu" on "Jetty deck"
down 1 "Keanu/Head"
move 1 "Boat/Helm"
move 1 world 41 -2.4
up 1
expect "Keanu" on "Boat"

# Three who slide one after the other come up side by side.
goto "WaterPark"
drag "Makena" world 29.4 0.6
drag "Nalu" world 29.4 0.6
shelf take "Ada" world 29.4 0.6
expect "Ada" state IsInWater true
wait 1
shot out/water/three-sliders.png optional
shelf close

# There is no dry strip in front of the pool.
drag "Makena" world 46 -4.3
drag "Makena" world 37.5 -5.63
expect "Makena" state IsInWater true
wait 1
shot out/water/front-of-pool.png optional

# The arrows stand where a run starts.
goto "SkiSlope"
scroll 0.5
shot out/water/ski-run.png optional
