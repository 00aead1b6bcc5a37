using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Raises every manager for whom there are cards and coins, lets those work alone who can, and takes the legends' gifts.</summary>
internal sealed class ManagersHabit : PlayerHabit
{
    [Inject] private IManagerController _managers = null!;
    [Inject] private IManagerPointCurrency _coins = null!;
    [Inject] private IVipManagers _legends = null!;

    public override void Act()
    {
        foreach (var manager in ((ManagersController)_managers).All)
        {
            if (manager.IsAffordable(_coins) && Hands.TryAct())
            {
                _managers.HandleUpgradeManager(manager.ID);
                Player.Diary.NoteFirst(manager.ID);
            }
            if (manager is IAutomatingManager { CanBeAutomated: true, IsAutomated: false } able && Hands.TryAct()) able.IsAutomated = true;
            if (manager is IVipManager { IsRewardDue: true } giver && !QuietMoment.IsRewardShowing && Hands.TryAct())
                _legends.TryClaimVipManagerReward(giver.ManagerType);
        }
    }
}
