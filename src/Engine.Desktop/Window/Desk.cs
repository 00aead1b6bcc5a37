using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop;

/// <summary>What the player's desktop tells and does outside the window.</summary>
public static unsafe class Desk
{
    private static readonly string[] Openable = [Uri.UriSchemeHttp, Uri.UriSchemeHttps, Uri.UriSchemeMailto];

    /// <summary>The languages that the player reads, the favourite first, such as "pt-BR" or "de".</summary>
    public static IReadOnlyList<string> Languages
    {
        get
        {
            using var locales = SDL_GetPreferredLocales();
            var names = new string[locales?.Count ?? 0];
            for (int i = 0; i < names.Length; i++)
            {
                string? language = Marshal.PtrToStringUTF8((nint)locales![i].language), country = Marshal.PtrToStringUTF8((nint)locales[i].country);
                names[i] = country is null ? $"{language}" : $"{language}-{country}";
            }
            return names;
        }
    }

    /// <summary>Keeps the screen from going dark.</summary>
    public static bool StaysAwake { set => _ = value ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver(); }

    /// <summary>Shows a page in the browser, or a letter in the mail program; false for anything else, or when there is none.</summary>
    public static bool Open(Uri address) => Openable.Contains(address.Scheme) && SDL_OpenURL(address.AbsoluteUri);
}
