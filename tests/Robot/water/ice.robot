# A stick pushes a puck, a thrown cup slides, and all is still on the ice next time.
goto "TryIce"
expect "Puck" state IsOnIce true
expect "Cup" state IsOnIce false
drag "Stick" world 8 -5 0.3
wait 1
expect "Puck" not at 7.6 -5
expect "Puck" on "Rink"
drag "Cup" world 6 -4.6 0.4
expect "Cup" state IsOnIce true
wait 3
restart
goto "TryIce"
expect "Cup" state IsOnIce true
expect "Cone" at 17.6 -5.1
drag "Cup" world 1.1 -4.6
expect "Cup" at 1.1 -4.6
expect "Cup" state IsOnIce false

drag "Skater" world 23.5 -1.5 2
expect "Skater" on "Trampoline"
expect "Skater" state Expression Happy
drag "Car" "Tank/Water"
wait 1.5
expect "Car" at 29.4 -3.05

# The rag star cheers while it bobs, also after a restart.
drag "Star" "Tank/Water"
expect "Star/Body" state CurrentFrame 1
restart
goto "TryIce"
expect "Star/Body" state CurrentFrame 1
drag "Star" world 32 -5.3
expect "Star/Body" state CurrentFrame 0
