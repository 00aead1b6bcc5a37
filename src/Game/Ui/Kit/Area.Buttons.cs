using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

// Buttons are as wide as their content until they are given a width; their text then shrinks to fit.
public sealed partial class Area
{
    /// <summary>Free room in a button, and what more its text has when no width is given.</summary>
    private const int ButtonEdge = 12;
    private const float ButtonSpare = 28, PriceSpare = 9;

    private static readonly (float Height, int Lip, float Text, float Icon)[] ButtonSizes =
        [(108, 10, 40, 60), (84, 9, 36, 50), (132, 10, 52, 72), (160, 10, 68, 96)];

    /// <summary>What it looks like can be changed later through its <see cref="ButtonLook"/>.</summary>
    /// <param name="textSize">Replaces the usual one for the size of the button, as does that of the icon.</param>
    public Button Button(
        Phrase text, Tint tint = Tint.Green, string? icon = null, ButtonSize size = ButtonSize.Medium, float textSize = 0, float iconSize = 0)
    {
        var (height, lip, usualText, usualIcon) = ButtonSizes[(int)size];
        var (button, face) = BareButton("button", new Vector2(0, height));
        button.Object.Add(new SizeFitter { Width = true, Content = face.Rect, Spare = ButtonSpare, LeastWidth = height });
        face.AsRow(10, new Padding(ButtonEdge, ButtonEdge, 0, lip), TextAlign.Middle);
        var picture = icon is null ? null : face.Icon(icon, iconSize > 0 ? iconSize : usualIcon);
        var label = face.Text("button/white", text, textSize > 0 ? textSize : usualText);
        button.Transition = Transition.Sprites;
        button.Object.Add(new ButtonLook { Label = label, Icon = picture, Size = size }).Tint = tint;
        return button;
    }

    /// <summary>A button with its icon above its text; it needs a size.</summary>
    public Button StackedButton(Phrase text, Tint tint, string icon)
    {
        var (button, face) = BareButton("button", Vector2.Zero);
        face.AsColumn(0, new Padding(ButtonEdge, ButtonEdge, 0, 12));
        var picture = face.Icon(icon, 66);
        var label = face.Text("button/white", text, TextSize.Large);
        button.Transition = Transition.Sprites;
        button.Object.Add(new ButtonLook { Label = label, Icon = picture, Size = ButtonSize.Large }).Tint = tint;
        return button;
    }

    /// <summary>A square button with only an icon.</summary>
    public Button IconButton(string icon, Tint tint = Tint.White, ButtonSize size = ButtonSize.Medium, float iconSize = 0)
    {
        var button = Button("", tint, icon, size, iconSize: iconSize);
        button.Get<ButtonLook>()!.Label.Object.SetActive(false);
        return button;
    }

    /// <summary>The price is written as <see cref="Money"/> writes it.</summary>
    public Button Price(string price, Tint tint = Tint.Green, ButtonSize size = ButtonSize.Medium, float textSize = 0, float iconSize = 0)
    {
        var button = Button(Phrase.Plain(price), tint, null, size, textSize);
        var label = button.Get<ButtonLook>()!.Label;
        label.PictureSize = iconSize > 0 ? iconSize / label.Size : 1.5f;
        button.Get<SizeFitter>()!.Spare = PriceSpare;
        return button;
    }

    /// <summary>A price in one of the game's currencies; it knows whether the player can pay it.</summary>
    public T Price<T>(ButtonSize size = ButtonSize.Medium, float textSize = 0, float iconSize = 0) where T : BaseMoneyButton, new() =>
        AsPrice<T>(Price("", Tint.Green, size, textSize, iconSize));

    /// <summary>A button that says what it does above its price.</summary>
    public Button TwoLineButton(Phrase verb, Tint tint = Tint.Green, float width = 290, bool large = false)
    {
        var (button, face) = BareButton("button", new Vector2(width, large ? 184 : 148));
        face.AsColumn(0, new Padding(Gap.Medium, Gap.Medium, 0, 14));
        var above = face.Text("button/white", verb, large ? TextSize.Large : 32);
        var price = face.Text("button/white", default, large ? TextSize.Title : 50);
        price.PictureSize = 1.12f;
        button.Transition = Transition.Sprites;
        button.Object.Add(new ButtonLook { Label = price, Verb = above, Size = ButtonSize.Large }).Tint = tint;
        button.Object.Add(new GreyPrice { Written = price });
        return button;
    }

    /// <summary>A button with its verb, the <see cref="BaseMoneyButton.DescriptionText"/>, above a price in one of the game's currencies.</summary>
    public T Upgrade<T>(Phrase verb, float width = 290, bool large = false) where T : BaseMoneyButton, new() =>
        AsPrice<T>(TwoLineButton(verb, width: width, large: large));

    /// <summary>A star and a word, in place of the button of something that cannot be upgraded any more.</summary>
    public Area TopLevel(Phrase text, float width = 290)
    {
        var row = Row(Gap.Tight, align: TextAlign.Middle).Sized(width);
        row.Icon("offer/legendary", 84);
        row.Text("top", text);
        return row;
    }

    /// <summary>A blue dot with an i.</summary>
    public Button InfoButton(float size = 56)
    {
        var (button, face) = BareButton("info", new Vector2(size), Theme.Sprite("info"));
        face.Show("i", Theme.Sprite("sign/info")).Inset();
        return button;
    }

    /// <summary>Shows an advert before it does what it says.</summary>
    public Button Advert(Phrase text, ButtonSize size = ButtonSize.Medium, float textSize = 0, float iconSize = 0) =>
        Button(text, Tint.Violet, "sign/advert", size, textSize, iconSize);

    /// <summary>An advert button that also requests and shows the advert.</summary>
    public RewardAdButton RewardAd(Phrase text, ButtonSize size = ButtonSize.Medium, float textSize = 0, float iconSize = 0) =>
        RewardAdButton.On(Advert(text, size, textSize, iconSize));

    /// <summary>A button that looks like another part, such as a banner; what it shows lies on its face.</summary>
    public Button PlateButton(string name, out Area face)
    {
        var plate = Theme.Sprite(name);
        (var button, face) = BareButton(name, plate.Size, plate);
        return button;
    }

    private static T AsPrice<T>(Button button) where T : BaseMoneyButton, new()
    {
        var price = button.Object.Add(new T { ActualButton = button });
        button.Look.Tint = price.Tint;
        if (button.Get<GreyPrice>() is null) button.Object.Add(new GreyPrice { Written = button.Label });
        return price;
    }

    /// <summary>A button with an empty face that moves when it is pressed.</summary>
    private (Button Button, Area Face) BareButton(string name, Vector2 size, Sprite? plate = null)
    {
        var made = Make(name);
        made.Rect.Size = size;
        made.Add(new Image { TakesHits = true });
        var face = On(SceneObject.Ui("face", made), Theme).Inset();
        var button = made.Add(new Button { Face = face.Object.Add(new Image { Sprite = plate }) });
        made.Add(new PressMotion { Face = face.Rect });
        made.Add<ClickSound>();
        return (button, face);
    }
}
