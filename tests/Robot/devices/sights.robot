goto "TryDevices"
expect "Neon/Tubes" state Active true
tap "Neon"
wait 0.5
expect "Neon/Tubes" state Active false

# The secret shows at the tenth tap, and at no other.
repeat 9
tap "Fish"
end
expect "Fish/Bubbles" state Count 0
tap "Fish"
expect "Fish/Bubbles" not state Count 0
wait 6
repeat 11
tap "Fish"
expect "Fish/Bubbles" state Count 0
end

# Effects clear themselves away.
repeat 100
tap "Shower"
end
expect "Shower spray" exists
expect "Shower spray" missing
tap "Waterfall"
expect "Leaping fish" exists
expect "Leaping fish" missing

tap "Crystal"
expect "Crystal/Sparks" state IsEmitting true
