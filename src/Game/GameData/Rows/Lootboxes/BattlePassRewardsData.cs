using System.Globalization;

namespace Velmora.Game;

/// <summary>What one level of the season's pass gives to every player, and to owners of the pass.</summary>
public sealed class BattlePassRewardsData : IGDDDataTypeString
{
    public int Level;
    public string FreeName = "", PremiumName = "";
    public int FreeValue, PremiumValue;

    public string ID => Level.ToString(CultureInfo.InvariantCulture);
}
