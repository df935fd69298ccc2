# A play in five sets. With a window, each leaves a picture in out/theatre.
goto "Theatre"
expect "Curtain" state CurStageSet 4
expect "Star rope" state IsPulled true
expect "Throne" at 18.85 50
shot out/theatre/0-bare.png optional

# The set changes only behind the lowered curtain, and meanwhile taps and pulls are refused.
tap "Castle rope"
expect "Curtain" state IsRaised false
expect "Castle set" state Active false
tap "Sea rope"
shot out/theatre/0-lowering.png optional
expect "Curtain" state CurStageSet 0
expect "Curtain" state TouchInternalBusy false
expect "Castle set" state Active true
expect "Throne" on "Right boards"
expect "Star rope" at 22.16 6.87
expect "Sea rope" at 23.89 6.87
expect "Castle rope" at 22.73 5.8
tap "Castle set/Figure"
wait 0.3
shot out/theatre/1-castle.png optional

# A prop that was moved, and one that carries somebody, stay when the others go.
drag "Sword" world 14.5 -4.8
drag "Orlando" "Throne"
expect "Orlando" on "Throne"
tap "Forest rope"
wait 2
expect "Curtain" state TouchInternalBusy false
expect "Castle set" state Active false
expect "Shield" at 17.3 50
expect "Sword" on "Floor"
expect "Throne" on "Right boards"
drag "Orlando" world 13.5 -2.4

# A short pull springs back, and a long one counts.
down 1 "Sea rope"
move 1 world 23.89 -0.9 0.4
up 1
wait 1
expect "Sea rope" at 23.89 6.87
expect "Curtain" state CurStageSet 1
down 1 "Sea rope"
move 1 world 23.89 -3 0.4
up 1
wait 2
expect "Curtain" state TouchInternalBusy false
expect "Curtain" state CurStageSet 2
expect "Throne" at 18.85 50
tap "Sea set/Figure"
wait 0.3
shot out/theatre/3-sea.png optional

# Lowered by hand it clears the stage. A drag on it scrolls, and nothing can be put behind it.
tap 0.4 0.18   # On its hem.
expect "Curtain" state TouchInternalBusy false
expect "Curtain" at 15.4 8.75
expect "Clam" at 18.85 50
shot out/theatre/6-shut.png optional
drag "Sword" world 17 0
expect "Sword" on "Floor"
down 1 0.45 0.4
move 1 0.4 0.4 0.4
expect "Camera" not at 17.65 0
up 1
expect "Curtain" state IsRaised false
restart
goto "Theatre"
expect "Curtain" at 15.4 8.75
expect "Clam" on "Right boards"
expect "Sea rope" state IsPulled true

# From there it rises at once.
tap "Space rope"
expect "Curtain" state CurStageSet 3
expect "Curtain" state TouchInternalBusy false
tap "Space set/Figure"
wait 0.3
shot out/theatre/4-space.png optional

# A restart in the middle of a change leaves nothing locked or half way, and whoever waits behind the curtain stays there.
drag "Odette" world 12 -2.6
wait 1
tap "Ship rope"
wait 1
restart
goto "Theatre"
wait 1
expect "Odette" at 12 -2.6
expect "Curtain" at 15.4 8.75
expect "Ship rope" state IsPulled false
expect "Space rope" state IsPulled true
tap "Ship rope"
expect "Curtain" state CurStageSet 5
expect "Curtain" state TouchInternalBusy false
tap "Ship set/Figure"
wait 0.3
shot out/theatre/5-ship.png optional
tap "Forest rope"
wait 2
expect "Curtain" state TouchInternalBusy false
tap "Forest set/Figure"
wait 0.3
shot out/theatre/2-forest.png optional
expect everything rests
