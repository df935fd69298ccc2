# Two people after each other, at every point: on the podium, under the shower, on the swing and the stand.
goto "Stable"
grid "Bruno,Mina"
