using System.Text.Json;

namespace Velmora.Desktop.Tests;

/// <summary>What a tour wants of its <see cref="Insider"/>.</summary>
internal sealed record Question(Topic Topic, string Detail = "")
{
    public static readonly JsonSerializerOptions Form = new() { IncludeFields = true };
}

internal enum Topic
{
    /// <summary>Of the thing that a path of names leads to; none while it is not there to see.</summary>
    Place,

    /// <summary>Where the game believes it to be.</summary>
    Mouse,

    /// <summary>Of the game's window.</summary>
    Size,

    /// <summary>All that are shown.</summary>
    Texts,

    /// <summary>The classes of all that the scene has.</summary>
    Windows,

    /// <summary>Whether the game stands still because the player has left.</summary>
    Rest,

    /// <summary>Lets the game's clock run so many times as fast, which no player can do.</summary>
    Speed,

    /// <summary>Sets its volume.</summary>
    Music,
}
