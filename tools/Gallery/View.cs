using Velmora.Art;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>How entries are shown: the colours of a place, a language, and the state of an entry, "" for its usual one.</summary>
internal sealed record View(string Theme = "factory", string Language = "en", string State = "")
{
    /// <summary>The options that choose it on the command line.</summary>
    public static readonly string[] Options = ["--theme", "--language", "--state"];

    public static readonly IReadOnlyList<string> Themes = [.. Palettes.ByTheme.Keys];
    public static readonly IReadOnlyList<string> Languages = ["en", "fr", "de", "ja", "ko", "pt", "ru", "es"];

    /// <summary>The language as the game names it.</summary>
    public CurrentLanguage Spoken => Enum.GetValues<CurrentLanguage>()[Languages.ToList().IndexOf(Language)];

    public static View From(Arguments arguments, Entry? entry) => new(
        Choose(arguments, "--theme", Themes), Choose(arguments, "--language", Languages), Choose(arguments, "--state", entry?.States ?? []));

    private static string Choose(Arguments arguments, string option, IReadOnlyList<string> known) =>
        arguments.Choice(option, known) ?? known.FirstOrDefault("");
}
