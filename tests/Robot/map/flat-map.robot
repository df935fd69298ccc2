goto "FlatMap"

# It frames the first region and cannot be dragged.
down 1 0.9 0.9
move 1 0.2 0.9 0.3
up 1
expect "Camera" at 0 0

# Once it roams, the camera springs back from beyond the outermost region.
map roam
wait 0.5
expect "Camera" state IsDoneSettingUp false
expect "Camera" state IsDoneSettingUp true
down 1 0.1 0.9
move 1 0.6 0.9 0.5
expect "Camera" not at 0 0
wait 0.3
up 1
wait 3
expect "Camera" at 0 0

# A house leads to its place.
tap 0.2 0.35
wait 1
expect place "School"
