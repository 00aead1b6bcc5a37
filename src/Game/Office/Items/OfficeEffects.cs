using static Velmora.Game.PlayerOfficeItemEffectType;

namespace Velmora.Game;

/// <summary>What the values of modules mean.</summary>
public static class OfficeEffects
{
    public static bool IsTime(this PlayerOfficeItemEffectType type) => type is TimeOfflineFactory or TimeOfflinePark or TimeADS or TimeSuddenSale;

    /// <summary>Times stay as they are; percents become a factor, which for the pickers' speed shortens their time.</summary>
    public static float StrengthOf(this PlayerOfficeItemEffectType type, float sum) =>
        type.IsTime() ? sum : type == SpeedPickers ? 1 - sum / 100 : 1 + sum / 100;
}
