# Installs what a new Debian or Ubuntu machine lacks, or prints the one line that does. Sourced by play, test, drive and serve.
# need for-playing | for-testing

is_installed() { dpkg-query -W -f='${Status}' "$1" 2> /dev/null | grep -q "ok installed"; }

missing_packages() {
    local wanted="libgl1 libglx-mesa0 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 libfontconfig1
        fonts-nanum-extra fonts-noto-cjk fonts-quicksand"
    # newer systems have another name for the sound library
    if is_installed libasound2t64 || apt-cache show libasound2t64 > /dev/null 2>&1; then wanted="$wanted libasound2t64"; else wanted="$wanted libasound2"; fi
    [ "$1" = for-testing ] && wanted="$wanted xvfb xauth"
    local package
    for package in $wanted; do
        is_installed "$package" || printf ' %s' "$package"
    done
}

need() {
    command -v dotnet > /dev/null || { echo "Ostrelle needs the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2; exit 1; }
    [ "$(uname)" = Linux ] || return 0
    command -v dpkg-query > /dev/null || return 0

    local missing as_root=""
    missing=$(missing_packages "$1")
    [ -z "$missing" ] && return 0

    if [ "$(id -u)" != 0 ]; then
        as_root="sudo -n"
        if ! $as_root true 2> /dev/null; then
            echo "Some libraries or fonts are missing. This installs them:" >&2
            echo "  sudo apt-get update && sudo apt-get install$missing" >&2
            [ "$1" = for-testing ] && exit 1
            return 0
        fi
    fi
    echo "Installing:$missing" >&2
    $as_root apt-get update -qq > /dev/null
    # a new machine learns only now what its packages are called
    missing=$(missing_packages "$1")
    [ -z "$missing" ] || $as_root env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing > /dev/null
}
