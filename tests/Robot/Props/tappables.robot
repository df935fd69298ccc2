goto "Yard"

# Each of the pair switches the other, once.
tap "Switch"
expect "Ceiling lamp" state IsTurnedOn true
tap "Ceiling lamp"
expect "Switch" state IsOn false
expect "Ceiling lamp" state IsTurnedOn false

tap "Remote lamp"
wait 0.5
expect "Remote lamp" state IsOn false

tap "Radio"
expect "Radio" state OnSoundLoop.IsPlaying true
expect "Radio/Body/Notes" state IsPlaying true
tap "Radio"
expect "Radio" state OnSoundLoop.IsPlaying false
expect "Radio/Body" state CurrentFrame 0

expect "Sleeper" state OffSoundLoop.IsPlaying true
tap "Sleeper"
expect "Sleeper" state OffSoundLoop.IsPlaying false

tap "Twin books"
expect "Twin books/Twin" state CurrentFrame 3

tap "Hob"
expect "Pot" state CookingOn true
expect "Pot" state IsShaking true
tap "Hob"
expect "Pot" state IsShaking false

# The clock takes no second tap while its bird is out.
tap "Clock"
expect "Clock" state TouchBusy true
expect "Clock" state TouchBusy false
tap "Duck"
expect "Duck" state IsInTapMode true
expect "Duck" at 61 -5.55

# A hold is no tap, but it rings the bell.
down 1 "Window"
wait 0.7
up 1
wait 0.5
expect "Window" state IsOn true
down 1 "Bell"
expect "Bell/Pressed" state Active true
up 1
expect "Bell/Pressed" state Active false

scroll 0.2
drag "Picture" world 57 2
expect "Picture" at 53 4.2

# Steps go round.
repeat 4
tap "Cake"
end
expect "Cake" state StepTappable.CurrentFrame 4
tap "Cake"
expect "Cake" state StepTappable.CurrentFrame 0

repeat 2
tap "Screen"
end
expect "Screen/Notes" state IsPlaying true
expect "Screen" state IsTurnedOn false
tap "Screen"
expect "Screen" state IsTurnedOn true

tap "Windmill"
expect "Windmill" state TouchBusy false
expect "Windmill/Body" state CurrentIndex 2
tap "Windmill"
expect "Windmill" state TouchBusy false
expect "Windmill/Body" state CurrentIndex 1

repeat 3
tap "Safe"
end
expect "Safe" state StepTappable.CurrentFrame 3
expect "Egg" state TouchBusy true
tap "Safe"
expect "Egg" state TouchBusy false
tap "Safe/Back"
expect "Egg" state TouchBusy true
tap "Safe"
drag "Egg" "Carton" 0.5
expect "Egg" in "Carton"
