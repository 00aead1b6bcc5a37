/*
 * Holds the investor's settings and test rows; Default reads the first row and throws when there
 * is none.
 */
namespace Velmora.Game;

/// <summary>The data of the investor.</summary>
public sealed class InvestorDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);
    private readonly BasicGameData[] _bgd = [];

    public BasicGameData Default => _bgd[0];

    public bool IsInvestorAdCounterInTest => ABDatas.IsOn("0.8.6", static row => row.A1);
}
