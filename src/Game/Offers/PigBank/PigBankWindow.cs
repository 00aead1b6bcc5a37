/*
 * Puts one PigBankState on the panel: Show sets the backdrop, amounts, bar, message and buttons,
 * then leaves the title and the explanation to ShowLevels if the bank has levels and to
 * ShowOneSize if not. Show stores no copy of the state, so it has to be called again after a
 * change. UpdateTimer writes the seconds separately, and the parent of its text is active only if
 * the last Show found the bank waiting.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>Shows what the pig bank holds, and sells it as it is or a level larger and full.</summary>
[Window]
public sealed partial class PigBankWindow : PanelBase
{
    /// <summary>The mark of the least amount keeps clear of the bar's beginning.</summary>
    private const float FirstMarkShare = .06f;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _openButton.Caption = "open.shop";
        _openButton.SetOfferId(PigBankController.OfferId);
        _upgradeButton.SetOfferId(PigBankController.UpgradeOfferId);
    }

    public void Show(PigBankState bank)
    {
        _stage.Backdrop = bank.IsVip ? Backdrop.Gold : Backdrop.Violet;
        _crown.Object.SetActive(bank.IsVip);
        _amount.Text = bank.IsWaiting
            ? Money.Of("currency/hard", $"{bank.Collected}/{bank.Capacity}") : Money.Of("currency/hard", $"{bank.Collected}");
        _bar.Show(bank.Share);
        _capacity.Text = $"{bank.Capacity}";
        _timer.Object.Parent!.SetActive(bank.IsWaiting);
        // Waiting is asked first, so a bank that waits and can be opened says that it is full.
        _message.Say(bank.IsWaiting ? "full.pig.bank" : bank.CanOpen ? "ready.pig.bank" : Phrase.Of("des1.pig.bank", bank.OpenCount));
        _openButton.AdditionalInteractableBlock = !bank.CanOpen;
        _level.Object.SetActive(bank.Levels is not null);
        _mark.Object.SetActive(bank.Levels is not null);
        // With a MaxLevel of 5 the upgrade shows at level 4 and is gone at 5.
        _upgrade.Object.SetActive(bank.Levels is { } next && next.Level < next.MaxLevel);
        if (bank.Levels is { } levels) ShowLevels(bank, levels);
        else ShowOneSize(bank);
    }

    public void UpdateTimer(long seconds) => _timer.Show(Phrase.Time(seconds));

    private void ShowLevels(PigBankState bank, PigBankLevels levels)
    {
        _title.Say("head.pig.bank");
        _level.Say("lvl.progress.builds", levels.Level);
        _info.Say(bank.IsWaiting
            ? "upgrade.desc2.pig.bank"
            : Phrase.Of("tooltip.pig.bank", levels.Level, bank.Capacity, bank.VipCapacity, levels.Level, levels.NextCapacity));
        // The cast comes before the division, so the fraction is kept: 300 of 1000 puts the mark
        // at .3, while 20 of 1000 gives .02 and is raised to .06.
        _mark.Rect.AnchorMin = _mark.Rect.AnchorMax = new Vector2(Math.Max((float)levels.OpenCount / bank.Capacity, FirstMarkShare), 1);
        _markReached.Object.SetActive(bank.CanOpen);
        _markLock.Object.SetActive(!bank.CanOpen);
        _openCount.Text = $"{levels.OpenCount}";
        _nextLevel.Say("lvl.progress.builds", levels.Level + 1);
        _nextAmount.Text = Money.Of("currency/hard", $"{levels.NextCapacity}");
    }

    private void ShowOneSize(PigBankState bank)
    {
        Phrase name = bank.IsVip ? "head.pig.bank.XL" : "head.pig.bank.S";
        _title.Say(name);
        _info.Say(Phrase.Of("tooltip.pig.bank.new", name, bank.Capacity));
    }
}
