#!/bin/sh
# Puts Lumo into your menu. Run it again after this folder was moved.
set -eu
cd "$(dirname "$0")"
menu="${XDG_DATA_HOME:-$HOME/.local/share}/applications"
# The only sign that an entry writes otherwise. Within "Exec" there would be many more.
folder="$(pwd | sed 's/\\/\\\\/g')"
mkdir -p "$menu"
cat > "$menu/Lumo.desktop" <<END
[Desktop Entry]
Type=Application
Name=Lumo
Comment=Plant contraptions against those who cannot sleep
Comment[zh_CN]=种下器械，抵挡睡不着的亡者
Path=$folder
TryExec=$folder/Lumo
Exec=env ./Lumo
Icon=$folder/Lumo.png
Categories=Game;StrategyGame;
StartupWMClass=Lumo
END
echo "菜单里有 Lumo 了。Lumo is in your menu now."
