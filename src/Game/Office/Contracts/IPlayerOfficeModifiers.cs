namespace Velmora.Game;

/// <summary>Knows what the things in the office add.</summary>
public interface IPlayerOfficeModifiers
{
    /// <summary>Incomes and speeds are factors, times are added.</summary>
    float GetOfficeEffectByType(PlayerOfficeItemEffectType effectType);

    /// <summary>Every slot, with the module in it if that raises one of these effects.</summary>
    IReadOnlyDictionary<PlayerOfficeItemSlotType, (PlayerOfficeModuleItem? Module, float Effect)> GetEquippedModulesByType(
        params ReadOnlySpan<PlayerOfficeItemEffectType> effectTypes);
}
