using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Cards in rows of three below a strip with their name. It shows only while one of them does.</summary>
public sealed class ShopSection
{
    private readonly Area _grid;

    internal ShopSection(Area page, Phrase name, Tint tint, float cardHeight = OfferTile.Height)
    {
        Root = page.Column(Gap.Large).Hidden();
        Title = Root.SectionName(name, tint);
        _grid = Root.Grid(3, OfferTile.Width, cardHeight);
    }

    /// <summary>Where its cards are.</summary>
    public UiRect Content => _grid.Rect;

    /// <summary>Without it the section is hidden with all its cards.</summary>
    public bool IsWanted { get; set; } = true;

    /// <summary>A column: what is added to it stands below the cards.</summary>
    internal Area Root { get; }

    internal TextLabel Title { get; }

    public T Add<T>(string offerId) where T : ShopOfferPanel, ILayout, new()
    {
        Root.Object.SetActive(IsWanted);
        return _grid.Add<T>().Named(offerId);
    }

    /// <summary>A card below the others that tells what the things are good for.</summary>
    /// <returns>Where it tells how many the player has.</returns>
    internal TextLabel AddCount(Phrase description)
    {
        var card = Root.CardRow();
        card.Description(description).Fill();
        var amount = card.Heading(size: TextSize.Large);
        amount.PictureSize = 1.4f;
        return amount;
    }

    internal void FollowCards()
    {
        var cards = _grid.Object.Children;
        bool hasCards = false;
        for (int i = 0; i < cards.Count; i++) hasCards |= cards[i].ActiveSelf;
        Root.Object.SetActive(IsWanted && hasCards);
    }
}
