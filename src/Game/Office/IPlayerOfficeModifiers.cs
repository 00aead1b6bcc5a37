namespace Velmora.Game;

/// <summary>Knows what the things in the office add.</summary>
public interface IPlayerOfficeModifiers
{
    /// <summary>Incomes and speeds are factors, times are added.</summary>
    float GetOfficeEffectByType(PlayerOfficeItemEffectType effectType);

    /// <summary>What stands there and does any of this, by its place.</summary>
    IReadOnlyDictionary<PlayerOfficeItemSlotType, (PlayerOfficeModuleItem? Module, float Effect)> GetEquippedModulesByType(
        params ReadOnlySpan<PlayerOfficeItemEffectType> effectTypes);
}
