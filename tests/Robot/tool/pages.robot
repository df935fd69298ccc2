# The developers' tool over the start screen, the maps and a place.
expect place "Start"
key LeftShift+F12
tap "Previous page"
expect "QATool" state CurrentPage 9
tap "Next page"
expect "Next page" state Label 1>

# Hidden and shown again, it keeps its page.
tap "Tabs/Options"
tap "Main window/Close"
expect "QATool" state IsShown false
key LeftShift+F12
tap "Version down"
expect "QATool/Version" state Label "Version: Z"
tap "Version up"
expect "QATool/Version" state Label "Version: A"
tap "QATool/sv-SE"
expect "QATool/sv-SE" state IsChosen true
tap "QATool/System"
expect "QATool/sv-SE" state IsChosen false

# A flipped value outlasts a restart, and the mock-up mode does not.
tap "Tabs/Remote"
tap "Mock-up mode"
tap "WINTER_FESTIVAL"
expect "WINTER_FESTIVAL" state Label True
restart
expect place "Start"
key LeftShift+F12
tap "Tabs/Remote"
expect "WINTER_FESTIVAL" state Label False
expect "Reset to defaults" missing
tap "Mock-up mode"
expect "WINTER_FESTIVAL" state Label True
tap "Reset to defaults"
expect "WINTER_FESTIVAL" state Label False

# Jumps lead from the start screen and the globe, not from a place.
tap "Tabs/Map"
tap "QATool/Yard"
expect place "Yard"
tap "QATool/Home"
wait 1
expect place "Yard"
tap "Tabs/Scene"
tap "Reload without saving"
expect place "Yard"
tap "Tabs/Map"
tap "To the flat map"
expect place "FlatMap"
tap "Fly in and roam"
tap "To the globe"
expect place "GlobalMap"
tap "QATool/City"
wait 1
expect place "GlobalMap"
tap "Update map"
tap "QATool/Home"
expect place "Home"
