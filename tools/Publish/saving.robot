# Saves the home again and again, until tools/Publish/windows kills the game during a save.
repeat 100
  goto "Home"
  drag "Apple" "Sofa"
  goto "Home"
  drag "Apple" "Kitchen table"
end
