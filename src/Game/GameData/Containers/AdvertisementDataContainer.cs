/*
 * Holds the settings and test rows of adverts; Default needs a first row, and the test switch is
 * asked anew at each read.
 */
namespace Velmora.Game;

/// <summary>The data of adverts.</summary>
public sealed class AdvertisementDataContainer : IPartialGameDataContainer
{
    private readonly BasicGameData[] _bgd = [];
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);

    public BasicGameData Default => _bgd[0];

    public bool InterstitialsActiveInTest => ABDatas.IsOn("0.6.1", static row => row.A1);
}
