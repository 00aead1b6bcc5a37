/*
 * Shows a single tree in detail and passes on the player's wish to upgrade it. Activate with a
 * tree and a medal balance is the way in: it remembers the tree's id, fills the card, effect and
 * price in turn, and then calls the parameterless Activate. The popup changes neither the tree nor
 * the balance; a click only reports the remembered id to the registered callbacks, so whoever
 * performs the upgrade must call Activate again to show the result.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One tree: what it helps, what its next level adds, and what that costs.</summary>
[Window]
public sealed partial class TreePopup : PanelBase
{
    private WindowFrame _frame = null!;
    private StageBand _stage = null!;
    private Image _picture = null!, _cardIcon = null!, _bonusEntityIcon = null!;
    private Sign _rarityText = null!, _levelText = null!, _medals = null!;
    private Bar _cardsBar = null!;
    private TextLabel _bonusEntityName = null!, _effectDescription = null!;
    private NextValue _effect = null!;
    private Button _upgradeButton = null!;
    private Area _maxLevelLabel = null!;
    /// <summary>
    /// Upgrade callbacks read this at the moment of the click, not when they are registered, so one
    /// registration serves whichever tree is shown.
    /// </summary>
    private string _currentSelectedTree = "";

    public TreePopup() => ReplaceOthers = false;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    /// <param name="upgrade">Hears the id of the tree.</param>
    public void AddOnUpgradeButtonCallback(Action<string> upgrade) => _upgradeButton.Clicked.Add(() => upgrade(_currentSelectedTree));

    /// <summary>Open already, it only shows what has changed.</summary>
    public void Activate(Tree tree, int medals)
    {
        _currentSelectedTree = tree.ID;
        _medals.Text = Utils.ShortBalance(medals);
        ShowCard(tree);
        ShowEffect(tree);
        ShowPrice(tree, medals);
        Activate();
    }

    /// <summary>
    /// Used both for the picture beside the card bar and inside the price text, so the two show the
    /// same card.
    /// </summary>
    private static string CardIconOf(Tree tree) => $"rarity/{tree.Look.Name()}.card";

    private void ShowCard(Tree tree)
    {
        var theme = _frame.Content.Theme;
        _frame.Title.Say(tree.Name);
        _stage.Backdrop = StageBand.Behind(tree.Look);
        _picture.Sprite = theme.Sprite(tree.Icon);
        _cardIcon.Sprite = theme.Sprite(CardIconOf(tree));
        _rarityText.Get<Image>()!.Sprite = tree.Look.Sticker();
        _rarityText.Say($"{tree.Look.Name()}.trees");
        _levelText.Say("full.lvl.trees", tree.Level);
        tree.ShowCardsOn(_cardsBar);
    }

    private void ShowEffect(Tree tree)
    {
        _bonusEntityIcon.Sprite = _frame.Content.Theme.Sprite(tree.EntityIcon);
        _bonusEntityName.Say(tree.EntityName);
        _effectDescription.Say(tree.EffectName);
        // At the maximum level null is passed as the next value, so the effect is not asked for a
        // level beyond the last.
        _effect.Show(tree.EffectAt(tree.Level), tree.IsMaximumLevel ? null : tree.EffectAt(tree.Level + 1));
    }

    private void ShowPrice(Tree tree, int medals)
    {
        // The label and the button take turns: one of them is active, depending on whether the
        // tree can still grow.
        _maxLevelLabel.Object.SetActive(tree.IsMaximumLevel);
        _upgradeButton.Object.SetActive(!tree.IsMaximumLevel);
        _upgradeButton.Interactable = tree.IsUpgradable(medals);
        _upgradeButton.Verb.Say(tree.Level > 0 ? "upgrade.builds" : "unlock.trees");

        string cards = Price.Counted(CardIconOf(tree), tree.Cards, tree.CardCost);
        // Medals join the price only when they are needed: with 3 of 5 cards and a medal cost of 0
        // the button shows the cards alone, with a cost of 50 it shows both.
        _upgradeButton.Text = tree.MedalCost > 0 ? Price.Sum(cards, Price.Counted("currency/medal", medals, tree.MedalCost)) : cards;
    }
}
