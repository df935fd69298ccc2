# The photo booth makes faces on everybody. A cat that sleeps in somebody's arms leaves it with its eyes shut.
goto "Home"
drag "Cat cushion" "Bruno"
expect "Cat" state IsAsleep true
shelf put "Bruno"
goto "MallRoof"
shelf take "Bruno" world 30 -4.8
shelf close
drag "Bruno" "Booth/Body/Bench"
tap "Booth/Face button"
wait 0.5
drag "Bruno" world 30 -4.8
wait 0.5
expect "Cat" state IsAsleep true
expect "Cat" state DefaultExpression Sleepy
