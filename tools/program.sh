# Sourced by the scripts in the project's root. Builds the program if its sources have changed, and sets $program to its path.
# Returns to the caller's folder at the end, because paths on the command line are relative to it.
cd "$(dirname "${BASH_SOURCE[0]}")/.."
program=src/Quorl.Desktop/bin/publish/Quorl.Desktop.dll
stamp=src/Quorl.Desktop/obj/built

changed() {
  [ ! -e "$program" ] || [ ! -e "$stamp" ] ||
    [ -n "$(find src Directory.*.props \( -name bin -o -name obj \) -prune -o -newer "$stamp" -print -quit)" ]
}

if changed; then
  . tools/install.sh
  mkdir -p "$(dirname "$stamp")"
  touch "$stamp.new"
  # ReadyToRun compiles the code in advance. This makes the login a third faster, and halves the time in which screens first open.
  build src/Quorl.Desktop Release -t:Publish -p:PublishReadyToRun=true || exit 1
  mv "$stamp.new" "$stamp"
fi

program=$PWD/$program
cd "$OLDPWD"
