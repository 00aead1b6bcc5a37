using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Saves for the next tier, and moves as soon as it can be paid.</summary>
public sealed class PrestigeHabit : PlayerHabit
{
    /// <summary>What the diary says at the end of a tier.</summary>
    public const string Move = "next tier";

    [Inject] private IPrestige _prestige = null!;

    /// <summary>The player moves no further than this.</summary>
    public int LastTier { get; set; } = int.MaxValue;

    public override HabitTurn When => HabitTurn.Last;

    /// <summary>While medals are missing, the money may as well work.</summary>
    public override double? Goal => CanMoveOn && Game.Purse.Medals >= _prestige.NextTierMedalCurrencyCost ? _prestige.NextTierSoftCurrencyCost : null;

    private bool CanMoveOn => _prestige.HasNextTier && Player.Tier < LastTier;

    public override void Act()
    {
        if (Goal is not { } price || Game.Purse.Money < price || !Hands.TryAct()) return;
        Player.Diary.NoteFirst(Move);
        _prestige.UpgradePrestige();
    }
}
