# Sourced by the commands at the top: sees to the system packages that the program needs on Debian, and can build.
# Who needs more names it in also_needed before.
needed=(fonts-inter fonts-dejavu-core fonts-noto-core fonts-noto-cjk fonts-noto-color-emoji libgl1 libgl1-mesa-dri
    libfontconfig1 libxcursor1 libxrandr2 libxi6 libxss1 libxkbcommon0 ${also_needed:-})
if ! command -v dotnet >/dev/null; then
    echo "This needs the .NET 10 SDK, and there is no dotnet on the PATH." >&2
    exit 1
fi
missing=()
if command -v dpkg-query >/dev/null; then
    for package in "${needed[@]}"; do
        dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
    done
fi
if [ ${#missing[@]} -gt 0 ]; then
    echo "Installing system packages, which may take a few minutes: ${missing[*]}" >&2
    as_root=""
    [ "$(id -u)" -eq 0 ] || as_root="sudo -n"
    if ! { $as_root apt-get update -qq && DEBIAN_FRONTEND=noninteractive $as_root apt-get install -y -qq "${missing[@]}"; } >/dev/null 2>&1; then
        echo "They could not be installed from here. Run this, then start again:" >&2
        echo "    ${as_root:+sudo }apt-get update && ${as_root:+sudo }apt-get install ${missing[*]}" >&2
    fi
fi
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

# "dotnet build" does the same, but leaves two folders in /tmp each time
build() { dotnet msbuild "$1" -restore -v:quiet -nologo -clp:NoSummary "${@:2}"; }
