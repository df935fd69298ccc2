# Shared by ./build, ./play, ./test, ./format and .ci/run: makes sure that this machine has what they need.

export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

fail() { echo "$*" >&2; exit 1; }

# need_packages PACKAGE...: installs the missing ones where it may, and otherwise says what to install.
need_packages() {
    command -v dpkg-query >/dev/null || return 0
    local package missing=() as_root=()
    for package in "$@"; do
        [[ $(dpkg-query -W -f '${Status}\n' "$package" 2>/dev/null) == *"ok installed"* ]] || missing+=("$package")
    done
    [ ${#missing[@]} -gt 0 ] || return 0

    local advice="Please install what is missing with: sudo apt-get install ${missing[*]}"
    [ "$(id -u)" = 0 ] || { sudo -n true 2>/dev/null && as_root=(sudo); } || fail "$advice"
    echo "Installing ${missing[*]} ..."
    "${as_root[@]}" apt-get update -qq || true
    "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq "${missing[@]}" >/dev/null || fail "$advice"
}

need_opengl() { need_packages libgl1 libgl1-mesa-dri libx11-6 libxext6 libxi6 libxcursor1 libxrandr2 libxfixes3 libxss1; }

# Latin, Cyrillic, Arabic and Thai, and Chinese, Japanese and Korean. The library that reads drawings needs fontconfig too.
need_fonts() { need_packages libfontconfig1 fonts-quicksand fonts-comfortaa fonts-noto-core fonts-wqy-microhei; }

# Starting the compiler takes seconds, so it is only asked when code has changed.
build_code() {
    command -v dotnet >/dev/null || fail "Please install the .NET 10 SDK."
    local stamp="$root/out/dotnet/built" now
    now=$(cd "$root" && find src tools tests ./*.props ./*.targets ./*.slnx -type f ! -name '*.py*' ! -name '*.robot' -exec cksum {} + | cksum)
    [ "$now" != "$(cat "$stamp" 2>/dev/null)" ] || return 0

    mkdir -p "$root/out/dotnet"
    rm -f "$stamp"
    # One process: the projects build one after the other anyway, and each further one takes seconds to start.
    dotnet build "$root/Quarn.slnx" --configuration Release --verbosity quiet -maxCpuCount:1 > "$stamp.log" 2>&1 \
        || { awk '!seen[$0]++' "$stamp.log" >&2; exit 1; }
    echo "$now" > "$stamp"
}

build_content() { need_fonts; dotnet "$root/out/dotnet/bin/ContentBuilder/release/Quarn.ContentBuilder.dll" "$@"; }
