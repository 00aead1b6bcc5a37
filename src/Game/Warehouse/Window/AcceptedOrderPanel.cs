using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An order that the loaders work on, or will.</summary>
public abstract class AcceptedOrderPanel : OrderPanel, ILayout
{
    private const float DotSize = 40;

    private OrderedProduct _product = null!;
    private Image _picture = null!;
    private Area _card = null!, _news = null!;
    private Button _wakeButton = null!, _cancelOrderButton = null!;
    private SecondThoughts _doubts = null!;
    private string? _portrait;

    private IOrder? _order;

    /// <summary>What is lost with the order.</summary>
    private string _pay = "";

    /// <summary>Says what happens to the order.</summary>
    protected TextLabel Status { get; set; } = null!;

    public void Build(Area area)
    {
        var card = _card = Row(area);
        _picture = card.Tile("client/grandpa", TileSize, Tint.Blue).Object.Children[0].Get<Image>()!;
        _product = OrderedProduct.In(card, TextSize.Medium);
        _news = card.Column(0).Fill();
        AddNews(_news);
        _wakeButton = card.Button("wake.SnO", Tint.Yellow, "transport/loader.blue", ButtonSize.Small, iconSize: 72).Fill();
        _wakeButton.Named("wake loaders").Hidden();
        _cancelOrderButton = card.IconButton("line/close", size: ButtonSize.Small, iconSize: 41).Named("cancel");
        _doubts = new(TooltipButton.Hint(Area.On(_cancelOrderButton.Object, Theme.Factory), default));
    }

    /// <summary>Whose order it is, where the order itself does not tell.</summary>
    public void SetPortrait(string icon) => _portrait = icon;

    /// <summary>Such orders come by themselves: a click on the row leads to where the player can read about them and stop them.</summary>
    public void SetAboutCallback(Action showMore)
    {
        _card.AsButton().Clicked.Add(showMore);
        var dot = _picture.Object.Parent!.Get<Area>()!.InfoButton(DotSize).At(-Gap.Small, -Gap.Tight);
        dot.Named("about").Clicked.Add(showMore);
    }

    /// <summary>In place of what is usually said of such an order.</summary>
    public virtual void SetStatus(Phrase text) => Status.Say(text);

    /// <summary>The cross is small and lies beside other buttons, so one click is not enough to lose money.</summary>
    public void SetCancelCallBack(Action cancelCallBack) => _cancelOrderButton.Clicked.Add(() =>
    {
        if (_pay.Length == 0) cancelCallBack();
        else _doubts.Ask(() => Phrase.Of(_order is { CollectedProduct: > 0 } ? "lose.loaded.SnO" : "lose.SnO", _pay), cancelCallBack);
    });

    public void SetCancelOrderButtonActive(bool state) => _cancelOrderButton.Interactable = state;

    public void SetWakeCallback(Action wake) => _wakeButton.Clicked.Add(wake);

    /// <summary>There is no news before the player wakes the loaders, so the button stands in its place.</summary>
    public void SetAsleep(bool areLoadersAsleep)
    {
        _news.SetActiveOptimize(!areLoadersAsleep);
        _wakeButton.SetActiveOptimize(areLoadersAsleep);
    }

    /// <summary>Adds what tells how the order stands.</summary>
    protected abstract void AddNews(Area news);

    protected abstract string PictureOf(IOrder order);

    protected override void Fill(IOrder order)
    {
        _picture.Sprite = Sprites.Get(_portrait ?? PictureOf(order));
        _product.Show(order);
        (_order, _pay) = (order, OrderLooks.ShortReward(order));
        _doubts.Drop();
        _wakeButton.Look.Icon!.Sprite = Sprites.Get(order.Type == OrderType.Workshop ? "transport/loader.teal" : "transport/loader.blue");
    }
}
