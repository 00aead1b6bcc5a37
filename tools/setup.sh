# Shared by ./play, ./test and tools/bench.sh: sees to it that what the game needs is on this computer. Plain sh, as old systems have it too.

[ -x "$HOME/.dotnet/dotnet" ] && PATH="$PATH:$HOME/.dotnet"
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_SKIP_WORKLOAD_INTEGRITY_CHECK=1 DOTNET_GENERATE_ASPNET_CERTIFICATE=false

say() { printf '%s\n' "$*" >&2; }

# ask QUESTION: yes if the player says so, or has said so beforehand with --yes.
ask() {
    [ -n "$yes" ] && return
    [ -t 0 ] || return 1
    printf '%s [y/n] ' "$1" >&2
    read -r answer
    case $answer in [yY]*) ;; *) return 1 ;; esac
}

# Runs a command on a screen that nobody sees.
on_virtual_screen() { xvfb-run -a -s '-screen 0 1080x1920x24' "$@"; }

# publish PROJECT: builds a program into its folder bin/ready; compiled ahead, so that it starts sooner, where the compiler for that can be had.
publish() {
    set -- dotnet msbuild "$1" -restore -t:Publish -p:Configuration=Release -p:PublishDir=bin/ready/ -verbosity:quiet -nologo -nodeReuse:false
    "$@" -p:CompileAhead=true >/dev/null || "$@"
}

# Ends the script when something is missing that could not be installed; it goes on without what is only wished for.
set_up() {
    look_for_needs
    [ -z "$packages" ] && return
    install_packages
    look_for_needs
    [ -z "$missing" ] && return
    say "Velmora still needs $missing: install that first${refused:+ (sudo apt-get install $refused)}, then start this again."
    exit 1
}

look_for_needs() {
    missing='' packages=''
    need 'the .NET 10 SDK (https://dot.net)' dotnet-sdk-10.0 has_sdk
    need 'Node.js with npm' 'nodejs npm' npm --version
    [ "$(uname)" = Linux ] || return 0
    need OpenGL 'libgl1 libegl1 libgl1-mesa-dri' has_library libGL.so.1
    if [ -z "$DISPLAY" ] && [ -n "$WAYLAND_DISPLAY" ]; then
        need 'the Wayland libraries' 'libwayland-client0 libwayland-cursor0 libwayland-egl1 libxkbcommon0' \
            has_library libwayland-client.so.0 libwayland-cursor.so.0 libwayland-egl.so.1 libxkbcommon.so.0
    else
        need 'the X libraries' 'libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 libxss1 libxfixes3 libxkbcommon0' \
            has_library libX11.so.6 libXext.so.6 libXcursor.so.1 libXi.so.6 libXrandr.so.2 libXss.so.1 libXfixes.so.3 libxkbcommon.so.0
    fi
    need 'the Unicode library ICU' 'libicu[0-9]+' has_library libicuuc.so
    [ -z "$virtual" ] || need 'a virtual screen (xvfb-run with xauth)' 'xvfb xauth' has_command xvfb-run xauth
    [ -z "$WAYLAND_DISPLAY" ] || has_title_bars || packages="$packages libdecor-0-0 libdecor-0-plugin-1-.+"
    # shellcheck disable=SC2086
    has_command $wishes >/dev/null || packages="$packages $wishes"
}

# need WHAT PACKAGES CHECK...: notes what is missing, and the system's packages that bring it, when the check fails.
need() {
    what=$1 bringers=$2
    shift 2
    "$@" >/dev/null 2>&1 && return
    missing="${missing:+$missing, }$what"
    packages="$packages $bringers"
}

has_sdk() { dotnet --list-sdks | grep '^10\.'; }
has_command() { for name; do command -v "$name" || return; done; }
has_library() { for name; do PATH="$PATH:/sbin" ldconfig -p | grep -F "$name" || return; done; }

# Some Wayland desktops leave them to the programs, which need a library with a plugin for that.
has_title_bars() {
    for plugin in /usr/lib*/libdecor/plugins-1/*.so /usr/lib*/*/libdecor/plugins-1/*.so; do [ -e "$plugin" ] && return; done
    return 1
}

# Installs those of the packages that the system offers, where its packages are Debian's.
install_packages() {
    refused=''
    has_command apt-get >/dev/null || return
    if [ "$(id -u)" = 0 ]; then
        as_root=''
        apt-get update -qq
    else
        as_root=sudo
    fi
    offered=$(for package in $packages; do apt-cache search --names-only "^$package\$" | cut -d ' ' -f 1 | sort -V | tail -n 1; done | xargs)
    [ -n "$offered" ] || return
    if [ -n "$as_root" ]; then
        if ! has_command sudo >/dev/null || ! ask "Velmora needs some of your system's packages: $offered. Install them with sudo?"; then
            refused=$offered
            return
        fi
        sudo apt-get update -qq
    fi
    say "Installing $offered ..."
    # shellcheck disable=SC2086
    $as_root env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $offered >/dev/null
}
