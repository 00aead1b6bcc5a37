using Velmora.Records;

namespace Velmora.Game;

/// <summary>How the tutorial lies in files.</summary>
internal static class TutorialStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of<TutorialStep>("Controllers.TutorialStep"),
    ];
}
