using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The way to another tier: the factory is given up, and the scene begins anew with what is saved.</summary>
public sealed partial class PrestigeController
{
    /// <summary>The gift's turn among the windows that a session begins with.</summary>
    private const int GiftSlot = 25;

    /// <summary>Seconds after which the launch of a scene is over.</summary>
    private const float LaunchTime = 1;

    public bool PrestigeWasPerformed => _performed.Value || IsMoving;

    /// <summary>The last move was cut short.</summary>
    private bool IsMoving => _targetTier.Value > 0;

    public void UpgradePrestige()
    {
        if (TierData(_savedTier.Value + 1) is not { } next || !CanPay(next)) return;
        Pay(next);
        GenerateGift(next);
        _taskBehaviour.ProcessActiveTaskChange(TaskType.MoveOn, Progression.Prestige, "Location", 1);
        _tasksReset.ResetOnPrestige();
        ChangeToLevel(next.LocationTier);
    }

    /// <summary>The target is saved first and the tier last: a move that is cut short goes on at the next start.</summary>
    public void ChangeToLevel(int level)
    {
        _targetTier.Save(level);
        _performed.Save(true);
        _gameSaver.SaveAll();
        _gameSaver.ResetAll();
        _targetTier.SaveWithNext(0);
        _savedTier.Save(level);
        _db.Flush();
        Isolated.Run(_cloudSave.SaveOnCloud);
        GameController.ReloadScene();
    }

    public void ResetPlayerProgress() => _cloudSave.DeleteCloudSaves(FullReset);

    private bool CanPay(LocationsData tier) => _softCurrency.SoftCurrBalance >= tier.PriceSoft && _medalCurrency.MedalBalance >= tier.PriceMedals;

    /// <summary>One write takes the medals and remembers what for; the coins go with the factory anyway.</summary>
    private void Pay(LocationsData tier)
    {
        _targetTier.SaveWithNext(tier.LocationTier);
        _medalCurrency.MedalCurrencyPurchase("prestige", "levelup", tier.LocationTier.ToString(CultureInfo.InvariantCulture), tier.PriceMedals);
        _targetTier.Save();
        _softCurrency.SoftCurrencyPurchase(tier.PriceSoft);
    }

    /// <summary>The player has what lies in it at once, and sees it when the new tier begins.</summary>
    private void GenerateGift(LocationsData tier)
    {
        foreach (string reward in tier.Rewards.Objects)
            if (reward.Contains("Lootbox")) _giftLootbox.Save(_lootboxes.Generate(reward.Trim(), LootboxActionBy.prestige));
    }

    private void OpenGift(bool firstTimeShow, Action continueCallback)
    {
        if (IsMoving) return;
        if (_performed.Value) _performed.Save(false);
        if (_giftLootbox.Value is not { } gift)
        {
            continueCallback();
            return;
        }
        _giftLootbox.Reset();
        _stats.OnLootboxAction("perstige", "perstige", "perstige", gift.ID, 1, "free");
        _lootboxes.Open(gift, continueCallback, noAnim: false, closingMuted: false);

        // The coins in it were lost with the old factory.
        double soft = gift.Loot.Find(static reward => reward.Key == "soft").Value;
        if (soft > 0) _softCurrency.AddSoftCurrency("", "", soft);
    }

    private void FullReset()
    {
        _db.Wipe();
        _db.Flush();
        WelcomeRewardController.FirstTimeShow = true;
        GameController.ReloadScene();
    }
}
