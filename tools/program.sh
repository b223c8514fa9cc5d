# Sourced by the scripts in the project's root: builds the program when something changed since the last time, and
# names it in $program. It leaves the caller's folder as it was: paths on the command line begin there.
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
  # Compiled ahead: a third less to wait for the login, half as much for each screen's first opening.
  build src/Quorl.Desktop Release -t:Publish -p:PublishReadyToRun=true || exit 1
  mv "$stamp.new" "$stamp"
fi

program=$PWD/$program
cd "$OLDPWD"
