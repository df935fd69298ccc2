# In and out fifty times, always with fingers on the screen, and no heavier in the end than after the second visit.
repeat 2
  goto "Home"
  down 1 "Teddy"
  move 1 0.3 0.4 0.1
  down 2 0.7 0.1
  key Escape
  wait 2
  up 1
  up 2
  down 3 0.3 0.1
  goto "Yard"
  up 3
end
weigh

repeat 48
  goto "Home"
  down 1 "Teddy"
  move 1 0.3 0.4 0.1
  down 2 0.7 0.1
  key Escape
  wait 2
  up 1
  up 2
  down 3 0.3 0.1
  goto "Yard"
  up 3
end
weigh within 5

goto "Home"
expect "Teddy" exists
