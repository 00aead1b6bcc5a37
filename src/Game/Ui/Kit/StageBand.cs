using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The colours of a stage: take one that both its hero and the window's frame stand out from.</summary>
public enum Backdrop
{
    Gold,
    Blue,
    Teal,
    Violet,
    Sea,
}

/// <summary>The band at the top of a window where one hero stands before rays of light.</summary>
public sealed class StageBand : Component
{
    /// <summary>How far a timer on the lower edge reaches into what follows.</summary>
    private const float TimerOverhang = 38;

    [SceneData] private readonly List<TextLabel> _labels = [];
    [SceneData] private Backdrop _backdrop;

    /// <summary>All of the band, for what is placed freely.</summary>
    [field: SceneData] public Area Area { get; internal init; } = null!;

    /// <summary>Where the rays meet, as large as a hero may be; a card or a tile can be put into its middle.</summary>
    [field: SceneData] public Area Spot { get; internal init; } = null!;

    /// <summary>A column for texts and bars: below a hero in the middle, or beside one at the left.</summary>
    [field: SceneData] public Area Words { get; internal init; } = null!;

    [field: SceneData] internal Image Ground { get; init; } = null!;
    [field: SceneData] internal Image Rays { get; init; } = null!;

    public Backdrop Backdrop
    {
        get => _backdrop;
        set
        {
            _backdrop = value;
            Ground.Sprite = Sprites.Get($"stage/{value.Name()}.ground");
            Rays.Colour = Colour.White.WithAlpha(value switch { Backdrop.Gold => .4f, Backdrop.Violet or Backdrop.Sea => .12f, _ => .29f });
            foreach (var label in _labels) label.Style = TextStyles.Find(StyleFor(label.UsedSize));
        }
    }

    /// <summary>The colours behind a character of a rarity.</summary>
    public static Backdrop Behind(Rarity rarity) => rarity switch
    {
        Rarity.Epic => Backdrop.Violet,
        Rarity.Legendary or Rarity.Excellent => Backdrop.Gold,
        _ => Backdrop.Blue,
    };

    public Image Hero(string icon) => Spot.RaisedIcon(icon, 0).Inset();

    /// <summary>A hero whose picture ends at the chest.</summary>
    public Image Person(string icon) => Spot.Framed(icon, Spot.Rect.Size.X);

    /// <summary>A lesser picture, so far to the right of the hero's middle and below it.</summary>
    public Image Prop(string icon, float x, float y, float size, float turn = 0) =>
        Spot.RaisedIcon(icon, size).At(x, y, from: Corner.Middle).Turned(turn);

    /// <summary>A text outlined in the colour of the stage, among its <see cref="Words"/> unless another area is named.</summary>
    public TextLabel Label(Phrase text = default, float size = TextSize.Title, TextAlign align = TextAlign.Middle, Area? within = null)
    {
        var label = (within ?? Words).Text(StyleFor(size), text, size, align);
        _labels.Add(label);
        return label;
    }

    /// <summary>A tilted sticker in the upper right corner.</summary>
    public Sign Deal(Phrase text = default, Tint tint = Tint.Red) =>
        Area.Sticker(text, tint, TextSize.Headline).At(Gap.Large, 60, from: Corner.TopRight).Turned(Badges.Tilt);

    /// <summary>A timer on the lower edge.</summary>
    /// <param name="key">A text with a place for the time, such as "Ends in {0}".</param>
    public TimerTag Timer(string? key = null)
    {
        this.Sized(height: Area.Rect.SizeDelta.Y + TimerOverhang);
        return Area.TimerTag(key, textSize: TextSize.Large).At(0, -TimerOverhang - 4, from: Corner.Bottom);
    }

    private string StyleFor(float size) => $"stage/{_backdrop.Name()}{(size < TextSize.Headline ? ".small" : "")}";
}
