# Installs what a new Debian or Ubuntu machine lacks, or prints the one line that does. Sourced by play, test, drive and serve.
# need for-playing | for-testing

need() {
    command -v dotnet > /dev/null || { echo "Ostrelle needs the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2; exit 1; }
    [ "$(uname)" = Linux ] || return 0
    command -v dpkg-query > /dev/null || return 0

    local wanted="libgl1 libglx-mesa0 libgl1-mesa-dri libx11-6 libxrandr2 libxinerama1 libxcursor1 libxi6 libfontconfig1
        fonts-nanum-extra fonts-noto-cjk fonts-quicksand"
    # Ubuntu renamed the sound library
    if apt-cache show libasound2t64 > /dev/null 2>&1; then wanted="$wanted libasound2t64"; else wanted="$wanted libasound2"; fi
    [ "$1" = for-testing ] && wanted="$wanted xvfb xauth"

    local missing="" package
    for package in $wanted; do
        dpkg-query -W -f='${Status}' "$package" 2> /dev/null | grep -q "ok installed" || missing="$missing $package"
    done
    [ -z "$missing" ] && return 0

    if [ "$(id -u)" = 0 ]; then
        echo "Installing:$missing" >&2
        apt-get update -qq > /dev/null && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing > /dev/null
    elif sudo -n true 2> /dev/null; then
        echo "Installing:$missing" >&2
        sudo apt-get update -qq > /dev/null && sudo DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing > /dev/null
    else
        echo "Some libraries or fonts are missing. This installs them:" >&2
        echo "  sudo apt-get install$missing" >&2
        [ "$1" = for-testing ] && exit 1
        return 0
    fi
}
