# Nibs cracks the vault and the safe, and Imani locks the bank down. With a window, pictures are left in out/bank.
goto "Bank"
shot out/bank/01-first.png optional

# A second knob is ignored while the first turns.
tap "Left knob"
tap "Right knob"
wait 0.6
expect "Left light" state Active true
expect "Right knob" state Node.Angle 0

repeat 3
  tap "Right knob"
  wait 0.5
end
tap "Nose knob"
wait 0.5
restart
goto "Bank"
expect "Right light" state Active true
expect "Nose light" state Active false

# The door moves only after the last turn, and the bars after the door.
tap "Nose knob"
expect "Laser" state IsOn false
expect "Vault" state IsOpen true
expect "Vault's breath" exists
wait 0.35
shot out/bank/02-steam.png optional
wait 0.65
expect "Bars" state Tappable.IsOn false
shot out/bank/02-opening.png optional
expect "Bars" state Tappable.IsOn true
wait 1
shot out/bank/03-open.png optional

down 1 "Royal crown"
move 1 world 28.5 -0.5 0.3
expect "Laser flash" state IsBeeping true
shot out/bank/04-laser.png optional
move 1 "Nibs/HatSpot" 0.6
up 1
expect "Royal crown" on "Nibs"
drag "Fifth bar" "Nibs's bag"
expect "Fifth bar" in "Nibs's bag"
drag "Nibs" "Vault/Floor"
expect "Nibs" on "Vault"
drag "Nibs" world 33 -5
expect "Nibs" not on "Vault"

# Shut halfway and left, it is found shut, with its knobs up. The button does not open it.
tap "Shut button"
wait 0.2
restart
goto "Bank"
expect "Vault" state IsOpen false
expect "Bars" state Tappable.IsOn false
expect "Laser" state IsOn false
expect "Left light" state Active false
tap "Shut button"
wait 1
expect "Vault" state IsOpen false

# A swipe that begins on the crooked picture scrolls the place, and a tap opens the vault. Left while the door rolls, it is found open.
down 1 "Crooked picture"
move 1 0.5 0.4 0.15
up 1
wait 0.5
expect "Vault" state IsOpen false
tap "Crooked picture"
wait 0.3
restart
goto "Bank"
expect "Bars" state Tappable.IsOn true
expect "Laser" state IsOn true
tap "Crooked picture"
expect "Vault" state IsOpen false
expect "Laser" state IsOn false
drag "Cart of coins/Stack of coins" "Nibs's bag"
expect "Nibs's bag/Stack of coins" in "Nibs's bag"

# Nothing can be had through the shut door.
drag "Ruby" world 30 -4.8
expect "Ruby" on "Vault"

# The safe: 9 wraps to 0, and the code is 2, 4, 1.
drag "Portrait" world 51.2 -0.5
repeat 12
  tap "Fish button"
end
repeat 4
  tap "Book button"
end
expect "Safe/Body/Safe" state Reading 240
expect "Book button/Light" state Active true
expect "Cup button/Light" state Active false
shot out/bank/05-safe.png optional
tap "Cup button"
tap "Cup button"   # The buttons are locked while the bolts move.
expect "Safe/Body/Safe/Door" state Active true
expect "Safe/Body/Safe" state Reading 241
tap "Safe/Body/Safe/Door"
wait 0.5
shot out/bank/06-safe-open.png optional
drag "Golden piggy bank" "Osbert"
expect "Golden piggy bank" held by "Osbert"
drag "Telephone" "Contents/Board"
expect "Telephone" on "Contents/Board"
tap "Cup button"
expect "Safe/Lock" state Tappable.IsOn true
restart
goto "Bank"
expect "Safe/Body/Safe" state Reading 242
expect "Safe/Body/Safe/Door" state Active false
expect "Telephone" on "Contents/Board"

# The cash pig, the lockdown and the power.
tap "Cash pig"
wait 0.7
shot out/bank/07-pig.png optional
expect "Cash pig/Bundle of notes" on "Cash pig"
tap "Hall alarm"
expect "Hall alarm/Cones" moves
tap "Lockdown button"
expect "Vault alarm/Cones" moves
wait 1
shot out/bank/08-lockdown.png optional
night
tap "Power switch"
expect "Left shell/Bulb" state IsTurnedOn false
wait 3
shot out/bank/09-dark.png optional
restart
goto "Bank"
expect "Left shutter" state HasMoved true
expect "Vault alarm/Cones" moves
expect "Left globes/Bulb" state IsTurnedOn false
tap "Lockdown button"
expect "Vault alarm" state IsOn false
expect everything rests
