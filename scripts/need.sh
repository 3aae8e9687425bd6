# What play, test, drive and serve share: it installs what a new Debian or Ubuntu machine lacks, and builds.

# need text | screen | pictures ...: what can't be installed is named, and the start goes on without it.
# It fails only where the player has to install things first.
need() {
    command -v dotnet > /dev/null || { echo "Ostrelle needs the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2; exit 1; }
    command -v dpkg-query > /dev/null || { name_fonts; return 0; }
    local missing as_root="" package
    missing=$(missing_packages "$@")
    [ -n "$missing" ] || return 0

    if [ "$(id -u)" != 0 ]; then
        as_root="sudo -n"
        if ! $as_root true 2> /dev/null; then
            echo "Some libraries or fonts are missing. This installs them:" >&2
            echo "  sudo apt-get update && sudo apt-get install$missing" >&2
            return 1
        fi
    fi
    echo "Installing:$missing" >&2
    $as_root apt-get update -qq > /dev/null 2>&1 || true
    # a new machine learns only now what its packages are called
    missing=$(missing_packages "$@")
    apt_install $missing && return 0
    for package in $missing; do
        apt_install "$package" || echo "'$package' can't be installed. Ostrelle goes on without it." >&2
    done
}

# Where there is no apt, the game itself says which libraries it lacks. Tests can't do without these.
name_fonts() {
    [ "$(uname)" != Linux ] || [ -n "$(fc-list 2> /dev/null)" ] || echo "Ostrelle needs fontconfig and a font: your system's packages have them." >&2
}

apt_install() { $as_root env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "$@" > /dev/null 2>&1; }

missing_packages() {
    local kind package wanted=""
    for kind in "$@"; do
        case $kind in
            text) wanted="$wanted libfontconfig1 fonts-nanum-extra fonts-noto-cjk fonts-quicksand" ;;
            screen) wanted="$wanted libgl1 libglx-mesa0 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 $(sound_library)" ;;
            pictures) wanted="$wanted xvfb xauth" ;;
        esac
    done
    for package in $wanted; do
        is_installed "$package" || printf ' %s' "$package"
    done
}

# newer systems have another name for it
sound_library() {
    if is_installed libasound2t64 || apt-cache show libasound2t64 > /dev/null 2>&1; then echo libasound2t64; else echo libasound2; fi
}

is_installed() { dpkg-query -W -f='${Status}' "$1" 2> /dev/null | grep -q "ok installed"; }

# build PROJECT: silent, except the first time and when it fails
build() {
    local report
    # a clone that belongs to somebody else is started as it was built
    [ -w "$1" ] || [ ! -d "$1/bin/Release" ] || return 0
    [ -d "$1/bin/Release" ] || echo "Building the game. The first time takes a minute or two." >&2
    # from its own folder, where global.json names the SDK
    report=$(cd "$1" && dotnet build -c Release --nologo -v q -clp:ErrorsOnly 2>&1) || { echo "$report" >&2; exit 1; }
}
