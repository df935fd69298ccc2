# Pipistrelle calls up a puppy and puts the family back in order.
goto "HauntedAttic"
night

# Without its pointer the board only shrugs.
tap "Spirit board"
wait 1.2
expect "Spirit board" state IsHideTransformHidden true
expect "Spirit board" state CanBeTapped true

# Quit while the lamps are out, they are found lit.
drag "Pointer" "Spirit board/Heart"
expect "Pointer" on "Spirit board"
tap "Spirit board"
expect "Board lamp" state Tappable.IsOn false
wait 0.6
shot out/haunted/14-seance.png optional
restart
goto "HauntedAttic"
expect "Board lamp" state Tappable.IsOn true
expect "Wardrobe sconce" state Tappable.IsOn false
expect everything rests

# A second call sends the cloud away again.
tap "Spirit board"
expect "Spirit board" state IsHideTransformHidden false
expect "Spirit board" state CanBeTapped true
shot out/haunted/15-puppy.png optional
drag "Ghost puppy" "Pipistrelle/LeftHand"
expect "Ghost puppy" held by "Pipistrelle"
tap "Spirit board"
expect "Spirit board" state IsHideTransformHidden true
expect "Spirit board" state CanBeTapped true

# A lamp that is switched afterwards stays so.
tap "Board lamp"
restart
goto "HauntedAttic"
expect "Board lamp" state Tappable.IsOn false
tap "Board lamp"

# The wardrobe opens for five candles, and shuts for four.
expect "Square nail/Candle" state Tappable.IsOn false
drag "Diamond portrait" "Diamond nail/Hook"
drag "Square portrait" "Square nail/Hook"
expect "Square nail/Candle" state Tappable.IsOn true
drag "Heart portrait" "Heart nail/Hook"
expect "Wardrobe/Doors" state Tappable.IsOn true
wait 0.9
shot out/haunted/16-wardrobe.png optional
restart
goto "HauntedAttic"
expect "Wardrobe/Doors" state Tappable.IsOn true
drag "Ghost costume" "Pipistrelle/ClothingSpot"
drag "Ghost hood" "Pipistrelle/MaskSpot"
expect "Ghost hood" on "Pipistrelle"
wait 1
shot out/haunted/17-costume.png optional
drag "Star portrait" world 25 -4.6
expect "Star nail/Candle" state Tappable.IsOn false
expect "Wardrobe/Doors" state Tappable.IsOn false
expect everything rests

# The old boot loses its cobweb for good when it is first taken.
expect "Old boot/Cobweb" state SvgMeshInterface.On true
drag "Old boot" world 31 -4.6
expect "Old boot/Cobweb" state SvgMeshInterface.On false
restart
goto "HauntedAttic"
expect "Old boot/Cobweb" state SvgMeshInterface.On false

# The dolls' house has room for another guest, and its lamps stay out.
tap "Dolls' house"
drag "Sweet" "Dolls' house/Parlour"
restart
goto "HauntedAttic"
expect "Dolls' house" state SceneLamp.Tappable.State Off
expect "Sweet" on "Dolls' house"
expect everything rests
