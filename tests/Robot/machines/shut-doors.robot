# What only a puzzle opens rattles at a tap.
goto "TownHall"
tap "Statue/Doors"
expect "Statue/Doors" moves
goto "School"
tap "Machine/Door"
expect "Machine/Door" moves
goto "Bank"
tap "Vault/Leaf"
expect "Vault/Door" moves
goto "MallGround"
tap "Kitchen/Shutter"
expect "Kitchen/Shutter" moves
tap "Guard's doorway/Door"
expect "Guard's doorway/Door" moves
