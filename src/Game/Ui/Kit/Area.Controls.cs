/*
 * Builds the controls that show a value or let the player change it: bar, switch, slider,
 * drop-down and input line. Each method lays out its plates and labels first, then adds the
 * component that gets references to those parts, and returns that component instead of the area.
 * Switch and slider start from a bare object, which is wrapped in an area for the layout; the
 * others start from a plate.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>Progress is green, collected cards blue, stock yellow, a full store red.</summary>
    public Bar Bar(float share = 0, Phrase text = default, Tint tint = Tint.Green, float height = 48, float textSize = 0)
    {
        // The rim left around the fill grows with the bar: the default height of 48 gives 6, so
        // the fill is 48 - 2 * 6 = 36 high.
        float edge = height < 40 ? 4 : height < 60 ? 6 : 7;
        var track = Plate("bar/track").Sized(height: height);
        var fill = track.Show("fill", Sprites.Get($"bar/{tint.Name()}")).Inset(edge, edge, edge, edge);
        fill.FillKind = FillKind.Horizontal;
        fill.Fill = share;
        // Without a text size the label follows the height, 48 * .64 = 30.72, but never goes below
        // the small size.
        var label = track.Text("bar", text, textSize > 0 ? textSize : MathF.Max(TextSize.Small, height * .64f)).Inset(height / 2, 0, height / 2);
        return track.Object.Add(new Bar { Fill = fill, Label = label });
    }

    public Toggle Switch(bool on = false, Phrase? onText = null, Phrase? offText = null)
    {
        var made = Make("switch");
        made.Rect.Size = new Vector2(156, 76);
        made.Add(new Image { TakesHits = true });
        var area = On(made, Theme);
        Area onPlate = area.Plate("switch/on").Inset(), offPlate = area.Plate("switch/off").Inset();
        onPlate.Text("button/green.small", onText ?? "automation.on.managers", TextSize.Small, TextAlign.Left).At(18, -1, 58, from: Corner.Left);
        offPlate.Text("button/grey.small", offText ?? "automation.off.managers", TextSize.Small, TextAlign.Right).At(18, -1, 58, from: Corner.Right);
        var knob = area.Plate("knob").At(0, -1, from: Corner.Middle);
        var toggle = made.Add(new Toggle());
        toggle.SetSilently(on);
        // 39 is a quarter of the width of 156, so that far from the middle the knob is centred on
        // one half. Each caption ends 18 + 58 = 76 from its own edge and so stays within its half
        // of 78.
        made.Add(new SwitchLook { On = onPlate.Object, Off = offPlate.Object, Knob = knob.Rect, Way = 39 });
        return toggle;
    }

    public Slider Slider(float value = .5f)
    {
        const float KnobWidth = 66;
        var made = Make("slider");
        made.Rect.Size = new Vector2(338, 70);
        made.Add(new Image { TakesHits = true });
        var area = On(made, Theme);
        var fill = area.Plate("bar/track").Inset(0, 20, 0, 20).Box("bed").Inset(5, 5, 5, 5).Plate("bar/yellow").Inset();
        // Half a knob is cut off at both ends, so a knob centred on either end of the way still
        // lies within the slider; 338 - 66 leaves 272 to travel.
        var way = area.Box("way").Inset(KnobWidth / 2, 0, KnobWidth / 2);
        var knob = way.Show("knob", Theme.Sprite("knob/free")).At(0, 0, from: Corner.Middle);
        var slider = made.Add(new Slider { Fill = fill.Rect, Handle = knob.Rect });
        slider.SetSilently(value);
        return slider;
    }

    /// <summary>Shows the chosen one of some options and opens the list of all below it.</summary>
    public DropDown DropDown(IReadOnlyList<string> options, int chosen = 0)
    {
        var closed = Plate("card/white.small").Sized(338, 78);
        closed.Get<Image>()!.TakesHits = true;
        var caption = closed.Heading("", 34).Inset(24, 0, 80);
        closed.Icon("line/down", 38).At(24, 0, from: Corner.Right);

        // The list hangs from the closed plate, 94 - 78 = 16 below its lower edge.
        var list = closed.Plate("card/white.small").AsColumn(0, new Padding(8)).Across(0, 94, 0);
        list.Object.Add(new SizeFitter { Height = true });
        var row = list.Box("row").Sized(height: 54);
        row.Object.Add(new Image { TakesHits = true });
        var mark = row.Plate("well").Inset().Get<Image>()!;
        row.Heading("", 32).Inset(16, 0, 16);
        var toggle = row.Object.Add(new Toggle { Mark = mark });
        row.Object.SetActive(false);
        list.Object.SetActive(false);

        var made = closed.Object.Add(
            new DropDown { Caption = caption, List = list.Object.Add(new DropDownList { Row = toggle }), Options = options });
        // Comes after the initializer, so the caption, list and options are already in place.
        made.SetSilently(chosen);
        return made;
    }

    /// <summary>A line that the player types.</summary>
    public InputField Input(Phrase placeholder = default, int limit = 0)
    {
        var field = Plate("input");
        field.Get<Image>()!.TakesHits = true;
        var window = field.Box("window").Inset(30, 8, 30, 8);
        window.Object.Add<Mask>();
        // Added before the text, so the marked stretch lies behind the letters.
        var choice = window.Plate("well").At(0, 0, 0, 60, Corner.Left);
        var caret = window.Plate("bar/pink").At(0, 0, 6, 56, Corner.Left);
        var typed = window.Heading("", 48).Inset(right: 8);
        typed.SmallestSize = 0; // what is too long moves
        return field.Object.Add(new InputField
        {
            Limit = limit, Label = typed, Placeholder = window.Description(placeholder, 40).Inset(),
            Caret = caret.Get<Image>(), Choice = choice.Get<Image>(),
        });
    }
}
