/*
 * Turns counts, levels, prices and incomes into the texts and button states of the cards that
 * Build has made. Each kind of worker has a card to hire and one to train, and both depend on
 * whether anybody is hired. The counts of the last call are kept, and SetWorkersInfo reads those
 * of the waterers, so ShowWateringCount has to come before it.
 */
using System.Globalization;

namespace Velmora.Game;

/// <summary>What the cards of workers and fields say.</summary>
public sealed partial class BerryGenerationPanelView
{
    /// <summary>
    /// Level is 0 while nobody is hired, whatever level the caller passed.
    /// </summary>
    private (int Count, int Limit, int Level) _pickers, _sprinklers;

    public void ShowPickersCount(int count, int limit, int level, bool atMaximum)
    {
        _pickers = (count, limit, count > 0 ? level : 0);
        ShowCount(_buyPickers, _upgradePickers, PickerPicture, "number.workers1.statistics", _pickers, atMaximum);
    }

    public void ShowWateringCount(int count, int limit, int level, bool atMaximum)
    {
        _sprinklers = (count, limit, count > 0 ? level : 0);
        ShowCount(_buyWateringMen, _upgradeWateringMen, WatererPicture, "number.workers2.statistics", _sprinklers, atMaximum);
        // Without a waterer the training button is forced off, even if the player could pay; with
        // the first one it goes back to its own rules.
        _upgradeWateringMen.BuyButton.ForceState(count > 0 ? BaseMoneyButton.ForcedState.No : BaseMoneyButton.ForcedState.Disabled);
    }

    /// <summary>Prices of whom nobody can teach any more do not matter.</summary>
    public void SetButtonPrices(double picker, double waterer, double field, double pickersUpgrade, double waterersUpgrade, bool pickersAtMaximum, bool waterersAtMaximum)
    {
        _buyPickers.SetPrice(picker, macroLevel: -1);
        _buyWateringMen.SetPrice(waterer, macroLevel: -1);
        // All cards get the same price, since UpdateFieldButtonsStates offers no more than one
        // field at a time.
        foreach (var view in _berryFieldViews) view.BuyButton.SetPrice(field);
        _upgradePickers.SetPrice(pickersUpgrade, macroLevel: 0);
        _upgradeWateringMen.SetPrice(waterersUpgrade, macroLevel: 0);
        _upgradePickers.SetBought(pickersAtMaximum);
        _upgradeWateringMen.SetBought(waterersAtMaximum);
    }

    /// <param name="pickersIncome">A minute, as is that of the waterers.</param>
    /// <param name="pickingTime">Seconds for a bush.</param>
    public void SetWorkersInfo(double pickersIncome, float pickingTime, double waterersIncome, int pickersLevel, int waterersLevel)
    {
        // At most one decimal, in the player's notation: 2.46 becomes 2.5, and 3 stays 3.
        string picking = Text("string.eff.field", pickingTime.ToString("0.#", CultureInfo.CurrentCulture));
        _upgradePickers.Show(PickerPicture, Text("train.pickers.field"), $"{Income(pickersIncome)}\n{picking} / <sprite=\"bush\" index=0>", Level(pickersLevel));
        // Comes from the last ShowWateringCount, not from waterersLevel; until that has reported a
        // waterer with a level above 0, the card shows a dash for the income and no level.
        bool hired = _sprinklers.Level > 0;
        _upgradeWateringMen.Show(WatererPicture, Text("train.waterers.field"),
            hired ? Income(waterersIncome) : Text("string.income.field") + " —", hired ? Level(waterersLevel) : "");
    }

    /// <param name="growTime">Seconds.</param>
    public void SetFieldInfo(int fieldId, int ready, int all, int growing, int growTime) => _berryFieldViews[fieldId].SetInfo(
        $"{Text("growth.time.field", growTime)}\n{Text("ready.trees.field", ready, all)}\n{Text("not.ready.trees.field", growing)}");

    /// <summary>Of the fields that are not bought yet, the first is for sale, if any is.</summary>
    public void UpdateFieldButtonsStates(int bought, bool sellsMore)
    {
        // With 1 field bought and more to sell, card 0 is bought, card 1 is for sale, and card 2
        // is locked with the number 2 in its text. As headers count from 1, that is the field just
        // before it. Bought fields are tested first, so they stay bought when nothing more is
        // sold.
        foreach (var (i, field) in _berryFieldViews.Index())
            if (i < bought) field.ShowBought();
            else if (!sellsMore) field.ShowLocked("");
            else if (i == bought) field.ShowForSale();
            else field.ShowLocked(Text("unavailable.field.field", i));
    }

    /// <param name="trees">What the bought fields grow, in their order.</param>
    public void UpdateFieldTreeNames(params IEnumerable<TreeParametersData> trees)
    {
        // More trees than cards would run past the end of the list.
        foreach (var (i, tree) in trees.Index()) _berryFieldViews[i].SetTree(tree);
    }

    /// <summary>
    /// Ids start at 0, but the player reads numbers from 1.
    /// </summary>
    private void ShowHeaders()
    {
        foreach (var (i, field) in _berryFieldViews.Index()) field.SetHeader(Text("number.fields.field", i + 1));
    }

    /// <summary>
    /// Hiring is complete once the count reaches the limit, also if it lies above. Training needs a
    /// level above 0, so it is unavailable as long as the count is 0.
    /// </summary>
    private static void ShowCount(
        FieldWorkerParametersView hire, FieldWorkerParametersView upgrade, string picture, string name, (int Count, int Limit, int Level) workers, bool atMaximum)
    {
        hire.Show(picture, Text(name), Text("number.workers.field", workers.Count, workers.Limit), Level(workers.Level));
        hire.SetBought(workers.Count >= workers.Limit);
        upgrade.SetAvailable(workers.Level > 0);
        upgrade.SetBought(atMaximum);
    }

    private static string Income(double income) => $"{Text("string.income.field")} <sprite=0> {Text("income.pm.UI", Utils.ShortString(income))}";

    private static string Level(int level) => Text("lvl.under.icon.field", level);

    private static string Text(string key, params object[] values) => LocalizationController.Localize(key, values)!;
}
