goto "TryDevices"
expect "Ultrasound/Screen" state CurrentFrame 0
drag "Bruno" "Ultrasound/Seat"
expect "Ultrasound/Screen" state CurrentFrame 9
drag "Bruno" world 21 -4.6
expect "Ultrasound/Screen" state CurrentFrame 0

# With a baby on the way, the screen shows neither nothing nor the empty tummy, also after a restart.
drag "Maternity top" "Ada/ClothingSpot"
drag "Ada" "Ultrasound/Seat"
expect "Ultrasound/Screen" not state CurrentFrame 0
expect "Ultrasound/Screen" not state CurrentFrame 9
restart
goto "TryDevices"
expect "Ultrasound/Screen" not state CurrentFrame 0
expect "Ultrasound/Screen" not state CurrentFrame 9
