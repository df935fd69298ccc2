# A muddy pet goes to another place in somebody's hand, and can be left there.
goto "TryPets"
shelf take "Bruno"
shelf close
drag "Pig" "Bruno/RightHand" 3
expect "Pig" held by "Bruno"

goto "Yard"
shelf take "Bruno"
shelf close
expect "Pig" held by "Bruno"
drag "Pig" world 4 -5.5
restart
goto "Yard"
expect "Pig" state IsDirty true
goto "TryPets"
expect "Pig" missing
