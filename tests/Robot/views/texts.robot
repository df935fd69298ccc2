# Every text follows the language, and a field takes the keyboard.
goto "TryTexts"
language sv-SE
expect "Title" state TextRenderer.Text "Börja om?"
tap "tr-TR"
expect "Confirm/Text" state TextRenderer.Text "Baştan başla"
expect "Bubble" state TextRenderer.Text "HEDİYELER!"
expect "Mesh bubble" state TextRenderer.Text "Hediyeler!"
expect "Caption" state TextRenderer.Text "Baştan başla"

tap "Name/Text"
type "Mina"
key Backspace
expect "Name/Text" state TextRenderer.Text "Min"
key Return
expect "Name/Text" state IsEditing false
