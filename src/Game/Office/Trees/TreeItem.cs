using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a tree: a shadow until the player has found one, grey until it is unlocked.</summary>
public sealed class TreeItem : Component, ILayout
{
    internal const float Width = ManagerPanel.Width, Height = 384;

    private PortraitCard _card = null!;
    private Sign _attentionSticker = null!;
    private Bar _cardsBar = null!;
    private TextLabel _effectText = null!;

    public Button Button { get; private set; } = null!;

    public void Build(Area area)
    {
        const float BelowCard = ManagerPanel.Height + Gap.Small, BarHeight = 42;

        _card = area.Portrait(Rarity.Rare, "reward/tree", default, default).At(0, 0);
        Button = _card.AsButton();
        _attentionSticker = _card.Badge();
        _cardsBar = area.Bar(height: BarHeight).Across(0, BelowCard, 0);
        _effectText = area.Good(size: TextSize.Small, align: TextAlign.Middle).Across(0, BelowCard + BarHeight + Gap.Tight, 0, BarHeight);
    }

    public void Show(Tree tree, bool isUpgradable)
    {
        bool isFound = tree.State != BushUIViewState.Hidden;

        _card.Rarity = isFound ? tree.Look : Rarity.Unknown;
        _card.Portrait.Sprite = Get<Area>()!.Theme.Sprite(tree.Icon);
        _card.Portrait.SetGrayscale(tree.State == BushUIViewState.Unavailable);
        _card.Name.Say(isFound ? tree.Name : default);
        _card.Level.Say(tree.Level > 0 ? Phrase.Of("lvl.trees", tree.Level) : default);
        Button.Interactable = isFound;
        _attentionSticker.Object.SetActive(isUpgradable);

        _cardsBar.Object.SetActive(isFound);
        _cardsBar.Tint = tree.CardShare < 1 ? Tint.Blue : Tint.Green;
        _cardsBar.Show(tree.CardShare);
        _cardsBar.Label.Say(tree.CardsText);
        _effectText.Say(isFound ? Phrase.Plain("{0} {1}", tree.EffectName, tree.EffectAt(tree.Level)) : default);
    }
}
