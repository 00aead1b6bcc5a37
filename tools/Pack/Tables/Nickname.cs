using Velmora.Game;

namespace Velmora.Pack;

/// <summary>What a rival of the leaderboard calls himself, the same in every language.</summary>
internal sealed class Nickname
{
    public string Name { get; init; } = "";

    public LocalizationData ToText(int number) => new() { DataID = $"nickname{number}", EnText = Name };
}
