using Velmora.Records;

namespace Velmora.Game;

/// <summary>How the choice of game data lies in files.</summary>
internal static class GameDataStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<ForceGDType>("Controllers.ForceGDType"),
    ];
}
