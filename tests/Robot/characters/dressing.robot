# Dressing up: clothes, hats, masks, dye and tack, and all of it again after a restart.
goto "TryWardrobe"

# One coat goes from kid to adult to old, and each time the old outfit falls as a thing. Babies have clothes of their own.
drag "Clothes shelf 1/Winter coat" "Mina/ClothingSpot"
expect "Mina/ClothingSpot" state CurrentClothingObject "Winter coat"
drag "Tutu" "Mina/ClothingSpot"
expect "Winter coat" on "Floor"
drag "Winter coat" "Bruno/ClothingSpot"
expect "Bruno/ClothingSpot" state CurrentClothingObject "Winter coat"
drag "Skeleton suit" "Bruno/ClothingSpot"
drag "Winter coat" "Pip/ClothingSpot"
expect "Pip/ClothingSpot" state CurrentClothingObject "Dotty romper"
drag "Winter coat" "Albert/ClothingSpot"
drag "Bear suit" "Pip/ClothingSpot"

drag "Crown" "Mina/HatSpot"
drag "Star shades" "Mina/MaskSpot"
drag "Frog hood" "Pip/HatSpot"
drag "Dummy" "Pip/MaskSpot"
drag "Lion head" "Bruno/MaskSpot"
drag "Top hat" "Bruno/HatSpot"
drag "Pirate hat" "Mossel/HatSpot"
drag "Ball gown" "Yuki/ClothingSpot"
drag "Wizard hat" "Yuki/HatSpot"
drag "Yuki" "Turned chair"

drag "Red saddle" "Horse/SaddleSpot"
drag "Red bridle" "Horse/BridleSpot"
drag "Blue saddle" "Horse/SaddleSpot"
drag "Blue bridle" "Horse/BridleSpot"
expect "Red saddle" on "Floor"
expect "Red bridle" on "Floor"

# A sleeper keeps its glasses on and puts on clothes, but takes no hat.
drag "Albert" "Bed"
drag "Fire suit" "Albert/ClothingSpot"
drag "Cap" "Albert/HatSpot"

repeat 2
expect everything rests
expect "Mina/ClothingSpot" state CurrentClothingObject "Tutu"
expect "Bruno/ClothingSpot" state CurrentClothingObject "Skeleton suit"
expect "Albert/ClothingSpot" state CurrentClothingObject "Fire suit"
expect "Pip/ClothingSpot" state CurrentClothingObject "Bear suit"
expect "Mina/HatSpot" state CurrentHat "Crown"
expect "Mina/MaskSpot" state CurrentMask "Star shades"
expect "Bruno/MaskSpot" state ThingsToShow Nothing
expect "Albert/MaskSpot" state CurrentMask "Round glasses"
expect "Albert/HatSpot" not state CurrentHat "Cap"
expect "Horse/SaddleSpot" state CurrentSaddle "Blue saddle"
expect "Horse/BridleSpot" state CurrentMask "Blue bridle"
restart
goto "TryWardrobe"
end
