# Sourced by the scripts in the project's root. Builds the program if its sources have changed, and sets $program to its path.
# Returns to the caller's folder at the end, because paths on the command line are relative to it.
cd "$(dirname "${BASH_SOURCE[0]}")/.."
program=src/Quorl.Desktop/bin/publish/Quorl.Desktop.dll
sources=src/Quorl.Desktop/obj/sources # the names of all sources at the time of the last build

# Folders don't count, because the build itself changes them. Only the list shows that a file was deleted.
list() { find src Directory.*.props \( -name bin -o -name obj \) -prune -o -type f "$@" -print | sort; }

if [ ! -e "$program" ] || ! list | cmp -s - "$sources" || [ -n "$(list -newer "$sources")" ]; then
  . tools/install.sh
  echo "Building the game. This takes about a minute." >&2
  mkdir -p "$(dirname "$sources")"
  list >"$sources.new"
  # ReadyToRun compiles the code in advance. This makes the login a third faster, and halves the time in which screens first open.
  build src/Quorl.Desktop Release -t:Publish -p:PublishReadyToRun=true || exit 1
  mv "$sources.new" "$sources"
fi

program=$PWD/$program
cd "$OLDPWD"
