/*
 * Holds the club's limits, settings and test switches.
 */
namespace Velmora.Game;

/// <summary>The data of the club.</summary>
public sealed class VipClubDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<ABTestData> ABDatas = new([]);
    /// <summary>
    /// Private, yet still filled: PrepareContainer also sets non-public fields, and finds the table
    /// by row class, not by field name.
    /// </summary>
    private readonly BasicGameData[] _bgd = [];
    public readonly StringKeyArray<VipClubLimitsData> VipClubLimits = new([]);

    public BasicGameData Default => _bgd[0];

    public bool IsGDGroupC => ABDatas.IsOn("0.8.6", static row => row.A4);

    public bool IsMiniGameInTest => ABDatas.IsOn("0.9", static row => row.A1);
}
