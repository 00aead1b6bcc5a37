namespace Velmora.Game;

/// <summary>Multiplies what production pays.</summary>
public interface IIncomeMod
{
    /// <param name="prestigeTier">Below 0 for the current one.</param>
    double IncomeModifier(GameLocation location, int prestigeTier);

    /// <summary>The product of the modifiers of all tiers up to the current one.</summary>
    /// <param name="prestigeAppending">How many tiers more to count.</param>
    double IncomeModifierAccumulated(int prestigeAppending);

    void SetActiveAdIncomeBooster(GameLocation location, bool value);

    void SetOnIncomeModChange(GameLocation location, Action callback);
}
