# A gift that another device has claimed meanwhile is on its shelf.
goto "PostOffice"
wait 1
ask "/gifts" "moon-lamp"
goto "GiftRoom"
expect "Moon lamp" exists
