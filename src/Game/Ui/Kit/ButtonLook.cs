using Velmora.Engine;

namespace Velmora.Game;

public enum ButtonSize
{
    Medium,
    Small,
    Large,

    /// <summary>The one button of an offer.</summary>
    Main,
}

/// <summary>
/// Dresses a button: plate, text and icon show whether it can be used. Coins within the text keep their colour, or "1m" would look like a
/// minute to wait for.
/// </summary>
public sealed class ButtonLook : Component
{
    /// <summary>Takes all colour out of icons.</summary>
    internal static readonly Material Grey = new("grey") { ["_Grey"] = 1 };
    private static readonly string[] Suffixes = ["", ".small", ".large", ".large"];

    [SceneData] private Tint _tint;
    private bool _isOff, _isDown;

    [field: SceneData] public TextLabel Label { get; internal init; } = null!;

    /// <summary>Stands above the text, if the button has two lines.</summary>
    [field: SceneData] public TextLabel? Verb { get; internal init; }

    /// <summary>Stands small below the text, if the button has one.</summary>
    [field: SceneData] internal TextLabel? Note { get; private set; }

    /// <summary>Stands before the text, if the button has one.</summary>
    [field: SceneData] public Image? Icon { get; internal init; }

    [field: SceneData] internal ButtonSize Size { get; init; }

    public Tint Tint
    {
        get => _tint;
        set
        {
            _tint = value;
            Button.Sprites = new StateSprites(null, Plate(value, ".down"), null, Plate(Tint.Grey));
            Show();
        }
    }

    /// <summary>Looks as if it could not be used, even while it can.</summary>
    public bool IsOff { set => Show(value, _isDown); }

    /// <summary>Looks pressed although no finger is there.</summary>
    public bool IsDown { set => Show(_isOff, value); }

    /// <summary>The text makes room for it.</summary>
    internal void AddNote(Phrase text)
    {
        if (Note is not null) return;
        var face = Button.Face!.Get<Area>()!;
        var row = face.Object.Get<HorizontalGroup>()!;
        float size = Math.Max(TextSize.Small, Label.UsedSize / 2);
        Note = face.Text("button/white", text, size, TextAlign.Middle)
            .Across(Gap.Small, row.Padding.Bottom + 2, Gap.Small, size * 1.2f, Corner.Bottom);
        row.Padding = row.Padding with { Bottom = row.Padding.Bottom + (int)size };
        Show();
    }

    protected override void OnCreate() => Button.LookChanged.Add(Show);

    private Button Button => Get<Button>()!;

    private Sprite Plate(Tint of, string state = "") => Sprites.Get($"button/{of.Name()}{Suffixes[(int)Size]}{state}");

    private void Show(bool asOff, bool asDown)
    {
        if ((_isOff, _isDown) == (asOff, asDown)) return;
        (_isOff, _isDown) = (asOff, asDown);
        Show();
    }

    private void Show()
    {
        bool off = _isOff || Button.State == WidgetState.Disabled;
        Button.Face!.Sprite = Plate(off ? Tint.Grey : _tint, _isDown ? ".down" : "");
        string style = $"button/{(off ? Tint.Grey : _tint).Name()}";
        Label.Style = TextStyles.Find(Verb is null ? style + Suffixes[(int)Size] : style);
        Verb?.Style = TextStyles.Find(style + ".small");
        Note?.Style = TextStyles.Find(style + ".small");
        if (Icon is null) return;
        Icon.Material = off ? Grey : null;
        if (Icon.IsLine()) Icon.Colour = _tint == Tint.White ? Label.Style.OutlineColour : Label.Style.Colour;
    }
}
