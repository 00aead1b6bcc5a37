/*
 * Shows one BushUIViewData on a card and keeps it in Tree, where the click listener reads its
 * state and data. The same card can be given another tree at any time; the frame of the chosen one
 * is separate and follows SetChosen alone.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of a tree that a field could grow.</summary>
public sealed partial class BushUIView : Component
{
    private Area _chosen = null!;
    private PortraitCard _card = null!;
    private Button _button = null!;

    /// <summary>Says why the tree cannot be planted.</summary>
    private TooltipButton _condition = null!;

    public BushUIViewData Tree { get; private set; } = null!;

    public Listeners Clicked => _button.Clicked;

    public void Show(BushUIViewData tree)
    {
        Tree = tree;
        // A hidden tree counts as unknown even when its data is there, so it gets the stub picture
        // and no name.
        var known = tree.State == BushUIViewState.Hidden ? null : tree.Data;
        Object.Name = tree.Data?.TreeID ?? "place";
        _card.IsNameless = known is null;
        _card.Rarity = tree.State == BushUIViewState.Available ? tree.Rarity : Rarity.Unknown;
        _card.Portrait.Sprite = Get<Area>()!.Theme.Sprite(BerryGenerationTreesTab.IconOf(known));
        if (known is not null) _card.Portrait.Colour = Colour.White;
        _card.Portrait.SetGrayscale(tree.State != BushUIViewState.Available);
        _card.Name.Say(known is null ? default : Phrase.Of($"name.{known.TreeID}"));
        _condition.Say(tree.State == BushUIViewState.Available ? default : tree.Condition);
    }

    public void SetChosen(bool value) => _chosen.Object.SetActive(value);
}
