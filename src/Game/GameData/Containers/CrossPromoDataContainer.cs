/*
 * Pairs the rows of promoted games with the test table whose column A8 decides whether promotion
 * is on.
 */
namespace Velmora.Game;

/// <summary>The data of promoted games.</summary>
public sealed class CrossPromoDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<CrossPromoData> CrossPromoData = new([]);
    public readonly StringKeyArray<ABTestData> ABData = new([]);

    public bool IsCrossPromoEnabled => ABData.IsOn("0.8.8", static row => row.A8);
}
