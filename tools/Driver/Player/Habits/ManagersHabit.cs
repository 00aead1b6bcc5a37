using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Raises every manager for whom he has cards and coins, and lets those work alone who can.</summary>
internal sealed class ManagersHabit : PlayerHabit
{
    [Inject] private IManagerController _managers = null!;
    [Inject] private IManagerPointCurrency _coins = null!;

    public override void Act()
    {
        foreach (var manager in ((ManagersController)_managers).All)
        {
            if (manager.IsAffordable(_coins))
            {
                _managers.HandleUpgradeManager(manager.ID);
                Player.Diary.NoteFirst(manager.ID);
            }
            if (manager is IAutomatingManager { CanBeAutomated: true, IsAutomated: false } able) able.IsAutomated = true;
        }
    }
}
