using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of one look of the fountain.</summary>
public sealed class ParkDecorationUiView : Component, ILayout
{
    private const float PictureSize = 196, ButtonWidth = 250;

    private Area _card = null!, _ground = null!, _selected = null!;
    private Image _icon = null!;
    private TextLabel _name = null!, _note = null!;
    private Button _chooseButton = null!;
    private ParkSoftMoneyButton _buyButton = null!;

    public void Build(Area area)
    {
        _card = area.AsColumn().FitHeight().CardRow();
        _ground = _card.Showcase().Sized(PictureSize, PictureSize);
        _icon = _ground.Icon("park/site", 0).Inset();
        var texts = _card.Column(Gap.Tight).Fill();
        _name = texts.Heading(size: TextSize.Large);
        _note = texts.Description();
        _chooseButton = _card.Button("choose.fountain.park", Tint.Teal).Sized(ButtonWidth).Named("choose");
        _selected = _card.Centred().Sized(ButtonWidth);
        _selected.RaisedIcon("sign/tick", 96);
        _buyButton = _card.Price<ParkSoftMoneyButton>().Sized(ButtonWidth).Named("buy");
    }

    public void Initialize(string id, Action choose)
    {
        _icon.Sprite = Sprites.Get(ParkDecorations.ModelOf(id));
        _name.Say(id);
        _chooseButton.Clicked.Add(choose);
    }

    public void Sell(int price, Action buy)
    {
        _buyButton.SetPrice(price);
        _buyButton.onClick.Add(buy);
    }

    public void Show(bool isPurchased, bool isSelected)
    {
        _card.Recolour(isSelected ? Tint.Yellow : Tint.White);
        _ground.Recolour(isPurchased ? Tint.Green : Tint.Blue);
        _note.Say(isSelected ? "active.fountain.park" : "owned.fountain.park");
        _note.Object.SetActive(isPurchased);
        _chooseButton.Object.SetActive(isPurchased && !isSelected);
        _selected.Object.SetActive(isPurchased && isSelected);
        _buyButton.Object.SetActive(!isPurchased);
    }
}
