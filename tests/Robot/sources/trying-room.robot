goto "TrySources"
tap "Jar"
expect "Cookie" exists
expect "Jar" state RemainingSpawnCount 4

down 1 "Cereal"
move 1 world 6.1 -4.4 0.4
expect "Cereal rings" in "Bowl"
up 1

# The ball machine hands out what lies in it, remembers what is gone, and takes a ball back through its funnel.
expect "Ball machine" state RemainingSpawnCount 3
tap "Ball machine"
expect "Ball machine" state RemainingSpawnCount 2
wait 1
restart
goto "TrySources"
expect "Ball machine" state RemainingSpawnCount 2
expect "Ball machine/Third" state Active false
drag "Red ball" "Ball machine/Funnel"
expect "Ball machine" state RemainingSpawnCount 3
expect "Ball machine/Third" state Active true

expect everything rests
monkey 60
expect everything rests
