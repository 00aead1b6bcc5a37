/*
 * Builds and fills one cell of the tree collection, which holds two stacked looks: a portrait card
 * for a tree that has been found and a shadowed plate for one that is still hidden. Build creates
 * both looks once and has to run before Show, which reads the fields it sets. Show then takes the
 * tree's state, switches one look on and the other off, and refreshes the texts, bar and sticker.
 * It can be called again and again on the same item, since it only overwrites what is displayed.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a tree: a shadow until the player has found one, grey until it is unlocked.</summary>
public sealed class TreeItem : Component, ILayout
{
    /// <summary>
    /// TreesTab sizes its grid cells with these two, so they must leave room for the card, the bar
    /// and the effect line that Build stacks.
    /// </summary>
    internal const float Width = ManagerPanel.Width, Height = 384;

    private static readonly Colour Shadow = Colour.Hex("3A163E", .5f);

    private PortraitCard _card = null!;
    private Image _unfound = null!, _unfoundGround = null!, _unfoundPicture = null!;
    private Sign _attentionSticker = null!;
    private Bar _cardsBar = null!;
    private TextLabel _effectText = null!;

    public Button Button { get; private set; } = null!;

    public void Build(Area area)
    {
        // The bar starts one small gap under the card, and the effect line starts BarHeight plus a
        // tight gap below that, so a change to BarHeight moves the line too.
        const float BelowCard = ManagerPanel.Height + Gap.Small, BarHeight = 42;

        BuildUnfound(area);
        _card = area.Portrait(Rarity.Rare, "reward/tree", default, default).At(0, 0);
        Button = _card.AsButton();
        _attentionSticker = _card.Badge();
        _cardsBar = area.Bar(height: BarHeight).Across(0, BelowCard, 0);
        _effectText = area.Good(size: TextSize.Small, align: TextAlign.Middle).Across(0, BelowCard + BarHeight + Gap.Tight, 0, BarHeight);
    }

    public void Show(Tree tree, bool isUpgradable)
    {
        bool isFound = tree.State != BushUIViewState.Hidden;

        _card.Object.SetActive(isFound);
        _unfound.Object.SetActive(!isFound);
        // The plate's sprites are only refreshed while it is visible; the card below is filled in
        // either case, even when it is switched off.
        if (!isFound) ShowUnfound(tree);

        _card.Rarity = tree.Look;
        _card.Portrait.Sprite = Get<Area>()!.Theme.Sprite(tree.Icon);
        _card.Portrait.SetGrayscale(tree.State == BushUIViewState.Unavailable);
        _card.Name.Say(tree.Name);
        // Level 0 means still locked, so the label gets an empty phrase instead of a level; a tree
        // at level 3 gets "lvl.trees" with 3.
        _card.Level.Say(tree.Level > 0 ? Phrase.Of("lvl.trees", tree.Level) : default);
        Button.Interactable = isFound;
        _attentionSticker.Object.SetActive(isUpgradable);

        _cardsBar.Object.SetActive(isFound);
        tree.ShowCardsOn(_cardsBar);
        _effectText.Say(isFound ? Phrase.Plain("{0} {1}", tree.EffectName, tree.EffectAt(tree.Level)) : default);
    }

    /// <summary>Nothing is known of it yet, so its shadow has all of the room.</summary>
    private void BuildUnfound(Area area)
    {
        // The ground is inset by 12 on three sides and by 12 + 10 = 22 on the last, which leaves
        // the lip of the plate showing.
        const int Edge = 12, Lip = 10;

        var card = area.Plate("rarity/rare.prize").Inset(0, 0, 0, Gap.Medium);
        var ground = card.Plate("rarity/rare.ground").Inset(Edge, Edge, Edge, Edge + Lip);
        _unfoundPicture = ground.Icon("reward/tree", 196).At(0, -18, from: Corner.Middle);
        _unfoundPicture.Colour = Shadow;
        _unfoundPicture.SetGrayscale(true);
        ground.Icon("sign/lock", 84).At(0, 96, from: Corner.Middle);
        TooltipButton.Over(card).Say("source.trees");
        (_unfound, _unfoundGround) = (card.Get<Image>()!, ground.Get<Image>()!);
    }

    private void ShowUnfound(Tree tree)
    {
        // The frame and ground follow the tree's own rarity, replacing the rare ones that Build
        // put there.
        _unfound.Sprite = Sprites.Get($"rarity/{tree.Look.Name()}.prize");
        _unfoundGround.Sprite = Sprites.Get($"rarity/{tree.Look.Name()}.ground");
        _unfoundPicture.Sprite = Get<Area>()!.Theme.Sprite(tree.Icon);
    }
}
