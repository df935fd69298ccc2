# Shared by ./build, ./play, ./test, ./format and .ci/run: makes sure that this machine has what they need.

export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

fail() { echo "$*" >&2; exit 1; }

# What the parts of this project use beside the .NET SDK, as packages of Debian and Ubuntu.
opengl="libgl1 libgl1-mesa-dri libx11-6 libxext6 libxi6 libxcursor1 libxrandr2 libxfixes3 libxss1"
virtual_screen="xvfb xauth"
windows="wine wine64"
# Latin, Cyrillic, Arabic and Thai, and Chinese, Japanese and Korean. The library that reads drawings needs fontconfig too.
fonts="libfontconfig1 fonts-quicksand fonts-mplus fonts-noto-core fonts-wqy-microhei"

# need PACKAGE...: installs the missing ones. Where it can't, it says so in a line, and all runs with what there is.
need() {
    missing=()
    command -v dpkg-query >/dev/null || return 0
    local package as_root=()
    for package in "$@"; do
        [[ $(dpkg-query -W -f '${Status}\n' "$package" 2>/dev/null) == *"ok installed"* ]] || missing+=("$package")
    done
    [ ${#missing[@]} -gt 0 ] || return 0

    if [ "$(id -u)" = 0 ] || { sudo -n true 2>/dev/null && as_root=(sudo); }; then
        echo "Installing ${missing[*]} ..." >&2
        local apt=("${as_root[@]}" env LC_ALL=C DEBIAN_FRONTEND=noninteractive apt-get -q)
        apt+=(-o Acquire::Retries=0 -o Acquire::http::Timeout=10 -o DPkg::Lock::Timeout=120)
        "${apt[@]}" update >/dev/null 2>&1 || true
        # Of all that apt prints, only the line that it waits for another program, and that once.
        if "${apt[@]}" install -y --no-install-recommends "${missing[@]}" 2>/dev/null \
            | { grep --max-count=1 "^Waiting" >&2; cat >/dev/null; }; then
            missing=()
            return 0
        fi
    fi
    local installs="sudo apt-get install ${missing[*]}"
    # The library that reads drawings can't be loaded without fontconfig, which the build would only find out after minutes.
    [ -z "$(LD_PRELOAD=libfontconfig.so.1 env true 2>&1)" ] || fail "Nothing can be built before this installs fontconfig: $installs"
    echo "Going on without what this installs: $installs" >&2
}

# Starting the compiler takes seconds, so it is only asked when code has changed.
build_code() {
    command -v dotnet >/dev/null || fail "Please install the .NET 10 SDK."
    local stamp="$root/out/dotnet/built" now
    now=$(cd "$root" && find src tools tests ./*.props ./*.targets ./*.slnx -type f ! -name '*.py*' ! -name '*.robot' -exec cksum {} + | cksum)
    [ "$now" != "$(cat "$stamp" 2>/dev/null)" ] || return 0

    [ -e "$root/out/content/quarn.pack" ] || echo "Building everything for the first time. This takes some minutes." >&2
    mkdir -p "$root/out/dotnet"
    rm -f "$stamp"
    # One process: the projects build one after the other anyway, and each further one takes seconds to start.
    dotnet build "$root/Quarn.slnx" --configuration Release --verbosity quiet -maxCpuCount:1 > "$stamp.log" 2>&1 \
        || { awk '!seen[$0]++' "$stamp.log" >&2; exit 1; }
    echo "$now" > "$stamp"
}

build_content() { dotnet "$root/out/dotnet/bin/ContentBuilder/release/Quarn.ContentBuilder.dll" "$@"; }
