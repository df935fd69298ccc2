# A fish goes from the stall's ice to its hook and into the pan, and Keanu goes for a swim.
goto "Harbour"
drag "Keanu" world 35.8 -4.8
expect "Keanu" state IsInWater true
shot out/harbour/21-swim.png optional
drag "Keanu" world 32.3 -1.8
expect "Keanu" on "Jetty deck"

# What is let go on the boat's hull comes to lie on deck, also behind others there, and never behind the hull.
drag "Catch box" world 43 -4.5
drag "Lifebuoy" world 41 -4.2
drag "Folded boat" world 43.5 -4.1
expect "Folded boat" on "Boat"
drag "Keanu" "Boat"
drag "Boot" world 40.5 -4.7
expect "Boot" on "Boat"

drag "Snapper" "Stall/Right hook"
expect "Snapper" on "Stall"
drag "Chips" "Gull"
drag "Boxed sardine" "Bin"
expect "Boxed sardine" missing
drag "Hanging sardine" "Pan"
expect "Hanging sardine" on "Pan"
tap "Ship's bell"
shot out/harbour/22-inn.png optional
restart
goto "Harbour"
expect "Snapper" on "Stall"
expect everything rests
