using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of one look of the fountain.</summary>
public sealed class ParkDecorationUiView : Component, ILayout
{
    private const float PictureSize = 196, ButtonWidth = 250;

    private Area _card = null!, _ground = null!, _selected = null!;
    private Image _icon = null!;
    private TextLabel _name = null!, _note = null!;
    private Button _button = null!, _shopButton = null!;
    private int _price;

    public void Build(Area area)
    {
        _card = area.AsColumn().FitHeight().CardRow();
        _ground = _card.Showcase().Sized(PictureSize, PictureSize);
        _icon = _ground.Icon("park/site", 0).Inset();
        var texts = _card.Column(Gap.Tight).Fill();
        _name = texts.Heading(size: TextSize.Large);
        _note = texts.Description();
        _button = _card.Button("choose.fountain.park", Tint.Teal).Sized(ButtonWidth).Named("choose");
        _selected = _card.Centred().Sized(ButtonWidth);
        _selected.RaisedIcon("sign/tick", 96);
        _shopButton = _card.Button("toshop.shop", Tint.Yellow).Sized(ButtonWidth).Named("to the shop");
    }

    public void Initialize(string id, Action choose)
    {
        _icon.Sprite = Sprites.Get(ParkDecorations.ModelOf(id));
        _name.Say(id);
        _button.Clicked.Add(choose);
    }

    public void Sell(int price, Action showInShop)
    {
        _price = price;
        _shopButton.Clicked.Add(showInShop);
    }

    public void Show(bool isPurchased, bool isSelected)
    {
        _card.Recolour(!isPurchased ? Tint.Grey : isSelected ? Tint.Yellow : Tint.White);
        _ground.Recolour(isPurchased ? Tint.Green : Tint.Blue);
        _note.Say(!isPurchased ? Phrase.Plain(Money.Park(_price)) : isSelected ? "active.fountain.park" : "owned.fountain.park");
        _button.Object.SetActive(isPurchased && !isSelected);
        _selected.Object.SetActive(isPurchased && isSelected);
        _shopButton.Object.SetActive(!isPurchased);
    }
}
