# The conjurer's act, the dressing room, the dance studio and the disco.
goto "Theatre"

# The spotlights fade with their button, and the main switch takes them along.
tap "Spotlight button"
expect "Spotlight button" state FadeAlpha 0
expect "Spotlight 2" state IsOn false
tap "Spotlight button"
expect "Spotlight button" state FadeAlpha 0.9
tap "Main switch"
expect "Spotlight button" state FadeAlpha 0
expect "Mirror ball" state IsOn false
wait 1
tap "Main switch"
expect "Spotlight button" state FadeAlpha 0.9

# The hat swallows the cards, and the trapdoor the conjurer, who is back after a restart in the middle.
drag "Orlando's cards" "Magic hat"
expect "Orlando's cards" in "Magic hat"
expect "Magic hat" state IsHidden true
drag "Conjurer's rabbit" world 18 -2.4
drag "Orlando" "Trapdoor/Platform"
expect "Orlando" on "Trapdoor"
wait 1
shot out/theatre/7-bow.png optional
expect "Orlando" state DefaultExpression Happy
drag "Odette" "Trapdoor/Platform"
drag "Boogie" world 15.8 -1
expect "Odette" on "Trapdoor" # There is room for three.
expect "Boogie" on "Trapdoor"
tap "Trapdoor button"
expect "Trapdoor" state IsPerforming true
wait 0.65
shot out/theatre/7-sinking.png optional
wait 0.5
down 1 world 15.4 -4.9   # On the floor that hides him.
move 1 world 17 -4.9 0.2
up 1
wait 1.2
shot out/theatre/8-back.png optional
expect "Trapdoor" state IsPerforming false
expect "Orlando" on "Trapdoor"
tap "Trapdoor button"
wait 1.2
restart
goto "Theatre"
expect "Orlando" on "Trapdoor"
expect "Trapdoor/Platform" at 15.4 -2.3

# The audience.
tap "Popcorn cart"
drag "Orlando" "Box/Left seat"
expect "Orlando" on "Box"
wait 1
shot out/theatre/9-box.png optional

# Dressing up. A mask that lies about pulls no face.
drag "Odette" world 37.5 -4.2 2
drag "Royal robe" "Odette/ClothingSpot"
expect "Royal robe" state IsWorn true
tap "Stormy mask"
expect "Odette" not state Expression Angry
drag "Stormy mask" "Odette/MaskSpot"
wait 1.5
tap "Stormy mask"
expect "Odette" state Expression Angry
drag "Clown nose" "Odette/MaskSpot"
expect "Clown nose" on "Odette"
drag "Propeller cap" "Odette/HatSpot"
wait 0.3
shot out/theatre/10-whirl.png optional
expect "Propeller cap" on "Odette"
tap "Make-up case"
wait 0.6
shot out/theatre/10-dressing.png optional
drag "Lipstick" "Odette"
expect "Lipstick" held by "Odette"
tap "Thunder sheet"
tap "Peacock"
expect "Peacock" state IsOn false

# Another backdrop comes only when the first has gone, and buttons wait for the roller. The same button rolls it away.
tap "Piano"
tap "Beach button"
expect "Backdrop" state CurrentBackgroundIndex 0
tap "Street button"
expect "Backdrop" state CurrentBackgroundIndex 2
wait 1.2
expect "Backdrop" state CurrentBackgroundIndex 2
shot out/theatre/11-beach.png optional
tap "Street button"
wait 1.8
shot out/theatre/12-street.png optional
tap "Street button"
wait 1
expect "Backdrop" state HasMoved false
shot out/theatre/13-mural.png optional

# The jukebox lights its lamps for as long as it plays, and the fader is remembered.
expect "Left disco lamp" state IsOn true   # The main switch has lit it.
tap "Left disco lamp"
expect "Left disco lamp" state IsOn false
tap "Jukebox"
expect "Left disco lamp" state IsOn true
wait 0.6
shot out/theatre/14-disco.png optional
expect "Left disco lamp" state IsOn false
expect "Speaker/Cone" moves
drag "Speaker/Fader" world 70 -3
expect "Speaker" state Volume 0
restart
goto "Theatre"
expect "Backdrop" state HasMoved false
expect "Speaker" state Volume 0
drag "Speaker/Fader" world 74 -3
expect "Speaker" state Volume 0.8
tap "Speaker"
expect "Speaker" state IsOn false
expect everything rests
