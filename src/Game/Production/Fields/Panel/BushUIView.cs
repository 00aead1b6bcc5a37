/*
 * Shows one tree as a card. Refresh takes over the tree's ID and state, then derives rarity,
 * picture, grey tone and name from them; SetChosen switches the mark of the selection separately,
 * so a Refresh leaves that mark as it was.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A tree that a field could grow.</summary>
public sealed partial class BushUIView : Component
{
    private Area _chosen = null!;
    private PortraitCard _card = null!;
    private Button _button = null!;

    public string? ID { get; private set; }

    public BushUIViewState ViewState { get; private set; } = BushUIViewState.Hidden;

    public Listeners Clicked => _button.Clicked;

    public void Refresh(BushUIViewData data)
    {
        (ID, ViewState) = (data.Data?.TreeID, data.State);
        // A place without tree data counts as hidden whatever its state says, which also keeps
        // RarityOf from being called with null.
        bool hidden = ViewState == BushUIViewState.Hidden || ID is null;
        _card.Rarity = hidden ? Rarity.Unknown : RarityOf(ID!);
        _card.Portrait.Sprite = Get<Area>()!.Theme.Sprite(BerryGenerationTreesTab.IconOf(hidden ? null : data.Data));
        _card.Portrait.SetGrayscale(ViewState != BushUIViewState.Available);
        _card.Name.Text = hidden ? "" : LocalizationController.Localize($"name.{ID}")!;
    }

    public void SetChosen(bool value) => _chosen.Object.SetActive(value);

    /// <summary>
    /// The match is case-sensitive and Epic is tested first, so an ID holding both words is Epic;
    /// one with neither is Common.
    /// </summary>
    private static Rarity RarityOf(string id) => id.Contains("Epic", StringComparison.Ordinal) ? Rarity.Epic
        : id.Contains("Rare", StringComparison.Ordinal) ? Rarity.Rare : Rarity.Common;
}
