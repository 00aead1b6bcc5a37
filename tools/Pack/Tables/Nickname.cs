using Velmora.Game;

namespace Velmora.Pack;

/// <summary>The name of a rival on the leaderboard, the same in every language.</summary>
internal sealed class Nickname
{
    public string Name { get; init; } = "";

    public LocalizationData ToText(int number) => new() { DataID = $"nickname{number}", EnText = Name };
}
