# The photo booth and the cut-out wall, a photo's way home, and a round through arcade and garden.
goto "MallRoof"

# The button's face is made in the booth, and only there.
expect "Kenji" state Expression Happy
tap "Face button"
expect "Kenji" state Expression Surprised

# Only the last backdrop, the starry one, twinkles.
tap "Booth/Backdrop"
expect "Booth/Twinkles" state IsEmitting false
tap "Booth/Backdrop"
expect "Booth/Twinkles" state IsEmitting true
wait 1
shot out/mall-roof/twinkles.png optional
repeat 9
tap "Filter button"
end
expect "Booth" state CurrentFilter Sepia
tap "Booth/Shutter"
expect "Booth/Screen" state HasTexture true
expect "Photo" state HasTexture true
drag "Photo" "Photo line/Second"
expect "Photo" on "Photo line"
drag "Kenji" "Cut-out wall/Right seat"
expect "Kenji" on "Cut-out wall"
expect "Kenji" state DefaultExpression Neutral

# The second press comes while the camera is busy, and prints nothing.
expect "Birdie camera/Printer" state Active false
tap "Birdie camera/Shutter"
tap "Birdie camera/Shutter"
wait 3
expect "Birdie camera/Printer" state RemainingSpawnCount 11
tap "Birdie camera/Printer"
expect "Birdie camera/Printer" state RemainingSpawnCount 10

# Quitting before the print is out keeps the screen's picture and the button that prints it.
tap "Birdie camera/Shutter"
wait 0.4
restart
goto "MallRoof"
expect "Kenji" on "Cut-out wall"
expect "Birdie camera/Screen" state HasTexture true
tap "Birdie camera/Printer"
expect "Birdie camera/Printer" state RemainingSpawnCount 9

# A photo goes home in a hand.
drag "Kenji" world 44 -4.8
drag "Photo line/Photo" "Kenji"
shelf put "Kenji"
goto "Home"
shelf take "Kenji"
restart
goto "Home"
expect "Photo" held by "Kenji"
expect "Photo" state HasTexture true

goto "MallRoof"
tap "Rocket game"
expect "Rocket game" state IsOn true
tap "Comet"
expect "Comet" state IsOn false
expect "Capsule counter/Digit" state CurrentFrame 9
tap "Capsules"
expect "Toy capsule" exists
expect "Capsule counter/Digit" state CurrentFrame 8
expect "Lucky ball" not state RandomizeFrameComponent.StartFrame -1
shot out/mall-roof/arcade.png optional
tap "Hive"
expect "Hive" state RemainingSpawnCount 2
drag "Lavender" "Hall bin"
expect "Lavender" missing
expect everything rests

# A sign tells that the booth has no paper left, until a photo comes back.
expect "Booth/Slot/Sign" state Active false
repeat 11
tap "Booth/Shutter"
wait 2
end
expect "Booth/Slot/Sign" state Active true
tap "Booth/Shutter"
wait 0.5
expect "Booth/Slot/Sign" moves
discard "Photo"
expect "Booth/Slot/Sign" state Active false
