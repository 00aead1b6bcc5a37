using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ShopOfferPanel : ILayout
{
    internal const float Width = 301.33f, Height = 384;

    private const float Edge = 14, PictureHeight = 170;

    /// <summary>Heaps of one, three and five pieces: the size of each, and its place right and down from the middle; the front one comes last.</summary>
    private static readonly (float Size, Vector2 At)[][] Heaps =
    [
        [(144, default)],
        [(118, new(-48, 0)), (118, new(48, 0)), (124, new(0, 13))],
        [(112, new(-75, 5)), (112, new(75, 5)), (118, new(-30, 22)), (118, new(30, 22)), (128, new(0, -13))],
    ];

    private Area _card = null!, _picture = null!;

    public void Build(Area area)
    {
        _card = area.Card().Inset();
        _picture = _card.Showcase().Across(Edge, Edge, Edge, PictureHeight);
        _nameText = _card.Heading(size: 44, align: TextAlign.Middle).Across(Edge, PictureHeight + 17, Edge, 62);
        _nameText.Wrap = true;
    }

    private void ShowPicture(ShopOffer offer)
    {
        _picture.Recolour(offer.Ground);
        foreach (var (size, at) in Heaps.First(heap => heap.Length == offer.Pieces)) _picture.Icon(offer.Picture, size).At(at.X, at.Y, from: Corner.Middle);
        _card.Sticker(offer.Sticker, offer.StickerTint, 34).At(-8, -14, from: Corner.TopRight);
    }

    private void ShowPrice(string type, string price)
    {
        var (tint, textSize) = type switch
        {
            "FreeTime" => (Tint.Yellow, 46),
            "Hard" => (Tint.Blue, 42),
            "ADS" => (Tint.Violet, 42),
            _ => (Tint.Green, 44),
        };
        _buyButton = type == "ADS" ? _card.Advert(price, textSize: textSize, iconSize: 54) : _card.Price(price, tint, textSize: textSize, iconSize: 54);
        _buyButton.Across(Edge, 16, Edge, from: Corner.Bottom);
        if (type != "FreeTime") return;
        _card.Recolour(Tint.Yellow);
        _buyButton.Badge();
    }
}
