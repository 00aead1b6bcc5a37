namespace Velmora.Game;

/// <summary>Knows what the things in the office add.</summary>
public interface IPlayerOfficeModifiers
{
    /// <summary>Incomes and speeds are factors, times are added.</summary>
    float GetOfficeEffectByType(PlayerOfficeItemEffectType effectType);
}
