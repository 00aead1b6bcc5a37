using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An offer of which three stand side by side: a picture, a name and the button that pays for it.</summary>
public abstract class OfferTile : ShopOfferPanel, ILayout
{
    internal const float Width = 301.33f, Height = 384;

    private const float Edge = 14, PictureHeight = 170, ButtonHeight = 108, PriceSize = 44, PriceIconSize = 54;

    /// <summary>Ever larger heaps: the size of each piece, and its place right and down from the middle; the front one comes last.</summary>
    private static readonly (float Size, Vector2 At)[][] Heaps =
    [
        [(144, default)],
        [(118, new(-34, -4)), (130, new(26, 8))],
        [(112, new(-52, 0)), (112, new(52, 0)), (124, new(0, 13))],
        [(104, new(0, -26)), (108, new(-62, 8)), (108, new(62, 8)), (116, new(0, 24))],
        [(104, new(-75, 5)), (104, new(75, 5)), (112, new(-32, 24)), (112, new(32, 24)), (122, new(0, -16))],
        [(88, new(-46, -34)), (88, new(46, -34)), (94, new(-84, 14)), (94, new(84, 14)), (112, new(0, -22)), (104, new(-38, 30)), (104, new(38, 30))],
    ];

    /// <summary>Null until it has a price in some money.</summary>
    public BaseMoneyButton? BuyButton { get; private set; }

    protected Area Card { get; private set; } = null!;

    protected Area Picture { get; private set; } = null!;

    protected TextLabel NameText { get; private set; } = null!;

    /// <summary>A few words on the picture's lower edge.</summary>
    protected Sign Caption { get; private set; } = null!;

    /// <summary>Holds the buttons that pay.</summary>
    protected Area Prices { get; private set; } = null!;

    private Area Heap { get; set; } = null!;

    public virtual void Build(Area area)
    {
        Card = area.Sized(Width, Height).Card().Inset();
        Picture = Card.Showcase().Across(Edge, Edge, Edge, PictureHeight);
        Heap = Picture.Box("heap").Inset();
        NameText = Card.Heading(size: TextSize.Large, align: TextAlign.Middle).Across(Edge, PictureHeight + 17, Edge, 66);
        Caption = Picture.Tag(default, textSize: TextSize.Small).At(0, 4, from: Corner.Bottom);
        Prices = AddFoot("prices");
    }

    /// <param name="size">0 for a single piece; more than there are heaps is the largest.</param>
    protected void ShowHeap(string icon, Tint ground, int size = 0)
    {
        Picture.Recolour(ground);
        foreach (var (pieceSize, at) in Heaps[Math.Clamp(size, 0, Heaps.Length - 1)]) Heap.Icon(icon, pieceSize).At(at.X, at.Y, from: Corner.Middle);
    }

    /// <summary>Packs are numbered from 1 in their ids, and a row of three has a small, a middle and a large heap.</summary>
    protected static int HeapOfThree(ShopOfferData offer) => 2 * (offer.ItemID.ExtractInt() - 1);

    protected Sign AddSticker(Tint tint, Corner corner = Corner.TopRight) => Card.Sticker(default, tint, TextSize.Medium).At(-8, -14, from: corner);

    /// <summary>The place of the button.</summary>
    protected Area AddFoot(string name) => Card.Box(name).Across(Edge, 16, Edge, ButtonHeight, Corner.Bottom);

    /// <summary>A button for real money takes the offer by itself; the others call back.</summary>
    protected void ShowPrice(ShopOfferData offer, Action? buy)
    {
        if (offer.PriceType == PriceTypes.Real)
        {
            AddPrice<RealMoneyButton>().SetOfferId(offer.ItemID);
            return;
        }
        BaseMoneyButton button = offer.PriceType == PriceTypes.Park ? AddPrice<ParkSoftMoneyButton>() : AddPrice<HardMoneyButton>();
        button.SetPrice((int)offer.Price);
        button.onClick.Add(buy!);
    }

    protected Button AddFreeButton(Action take)
    {
        var button = Prices.Button("free.shop", Tint.Yellow, textSize: PriceSize).Inset().Named("free");
        button.Badge();
        button.Clicked.Add(take);
        return button;
    }

    protected RewardAdButton AddAdButton(AdInfo advert, Action take)
    {
        var button = Prices.RewardAd("free.shop", iconSize: PriceIconSize).Inset().Named("advert");
        button.SetWatchAdListener(advert, result =>
        {
            if (result != AdWatchResult.NotWatched) take();
        });
        return button;
    }

    private T AddPrice<T>() where T : BaseMoneyButton, new()
    {
        var button = Prices.Price<T>(textSize: PriceSize, iconSize: PriceIconSize).Inset().Named("buy");
        BuyButton = button;
        return button;
    }
}
