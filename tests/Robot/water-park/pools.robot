# Makena slides, sails the raft and gets wet in every way. With a window, pictures are left in out/water-park.
goto "WaterPark"
expect "Makena" on "Serpent"
tap "Serpent's head"
wait 1
shot out/water-park/01-first.png optional

drag "Makena" world 29.4 0.6
wait 0.5
expect "Makena" state Pose Sitting
shot out/water-park/02-sliding.png optional
expect "Makena" state IsInWater true
expect "Makena" state Pose Standing
shot out/water-park/03-splash.png optional

# Things slide too, and what is left halfway down is found in the pool.
drag "Flip-flops" world 30 2.5
wait 0.4
expect "Flip-flops" state IsInWater false
restart
goto "WaterPark"
expect "Flip-flops" state IsInWater true
drag "Makena" world 29.4 0.6
restart
goto "WaterPark"
expect "Makena" state IsInWater true
expect "Makena" state Pose Standing

# A rider can be caught on the way down.
drag "Makena" world 29.4 0.6
down 1 "Makena"
move 1 world 26.4 -3.6 0.4
up 1
wait 2
expect "Makena" state IsInWater false
expect "Makena" state Pose Standing

# The raft unfolds on water, stays open ashore while it has a rider or a load, and packs when the last has left.
expect "Raft" state IsUnfolded false
drag "Raft" world 37 -4.5
expect "Raft" state IsUnfolded true
wait 1
drag "Makena" "Raft/Left seat"
expect "Makena" on "Raft"
wait 0.5
shot out/water-park/04-raft.png optional
drag "Raft" world 27.5 -4.2
expect "Raft" state IsInWater false
restart
goto "WaterPark"
expect "Raft" state IsUnfolded true
expect "Makena" on "Raft"
drag "Sun cream" "Raft/Inside"
expect "Sun cream" in "Raft"
drag "Makena" world 45.9 -3.6
wait 0.3
expect "Raft" state IsUnfolded true
drag "Sun cream" "Beach bag"
expect "Raft" state IsUnfolded false
drag "Raft" "Nalu"
wait 0.5
expect "Raft" not held by "Nalu"

tap "Shower"
expect "Jellyfish rain" exists
wait 0.8
shot out/water-park/05-shower.png optional
drag "Makena" world 51.3 -4
expect "Makena" state IsInWater true
tap "Tipping bucket"
tap "Spouting fish"
wait 0.8
expect "Bucketful" exists
shot out/water-park/06-bucket.png optional
drag "Makena" "Flamingo/Seat"
expect "Makena" on "Flamingo"
wait 1
shot out/water-park/07-flamingo.png optional
expect everything rests
