namespace Velmora.Game;

/// <summary>Runs a trade post: multiplies its income and, from some level on, collects it.</summary>
public interface IParkManager : ISingleModifierManager, IAutomatingManager
{
    /// <summary>The blueprint of the trade post.</summary>
    string ManagerPrint { get; }
}

public sealed class ParkManager : AutomatingManager<ParkManagerLevelData>, IParkManager
{
    private readonly Action _onUnlock;

    public ParkManager(ParkManagerData data, ManagerSetup setup, Action onUnlock) : base(data, setup, data.AutoLevel)
    {
        _onUnlock = onUnlock;
        ManagerPrint = data.ManagerPrint;
        // Without a word: a save in the middle of the start would lose the cards that are not made yet.
        if (CardsCollected > 0) Unlock();
    }

    public string ManagerPrint { get; }
    public override ManagerCardRarity CardRarity => ManagerCardRarity.Epic;
    public double Modifier => Current?.ModIncome ?? 1;
    public double NextLevelModifier => Next?.ModIncome ?? 0;

    public override void Upgrade(bool force)
    {
        base.Upgrade(force);
        if (CanBeAutomated) IsAutomated = true;
    }

    /// <summary>The first cards unlock it.</summary>
    public override void CollectCards(int count)
    {
        base.CollectCards(count);
        if (IsUnlocked) return;
        Unlock();
        _onUnlock();
    }
}
