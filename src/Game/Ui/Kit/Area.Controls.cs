using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>Progress is green, collected cards blue, stock yellow, a full store red.</summary>
    public Bar Bar(float share = 0, string text = "", Tint tint = Tint.Green, float height = 48, float textSize = 0)
    {
        float edge = height < 40 ? 4 : height < 60 ? 6 : 7;
        var track = Plate("bar/track").Sized(height: height);
        var fill = track.Show("fill", Sprites.Get($"bar/{tint.Name()}")).Inset(edge, edge, edge, edge);
        (fill.FillKind, fill.Fill) = (FillKind.Horizontal, share);
        var label = track.Text("bar", text, textSize > 0 ? textSize : height * .64f).Inset(height / 2, 0, height / 2);
        return track.Object.Add(new Bar { Fill = fill, Label = label });
    }

    public Toggle Switch(bool on = false, string onText = "ON", string offText = "OFF")
    {
        var made = Make("switch");
        made.Rect.Size = new Vector2(156, 76);
        made.Add(new Image { TakesHits = true });
        var area = On(made, Theme);
        Area Side(string name, Tint tint, string text, Corner side)
        {
            var plate = area.Plate(name).Inset();
            plate.Text($"button/{tint.Name()}.small", text, 28, side == Corner.Left ? TextAlign.Left : TextAlign.Right).At(18, -1, 58, from: side);
            return plate;
        }
        var look = new SwitchLook
        {
            On = Side("switch/on", Tint.Green, onText, Corner.Left).Object, Off = Side("switch/off", Tint.Grey, offText, Corner.Right).Object,
            Knob = area.Show("knob", Theme.Sprite("knob")).At(0, -1, from: Corner.Middle).Rect, Way = 39,
        };
        var toggle = made.Add(new Toggle());
        toggle.SetSilently(on);
        made.Add(look);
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

        var list = closed.Plate("card/white.small").AsColumn(0, new Padding(8)).At(0, 94, 338);
        list.Object.Add(new SizeFitter { Height = true });
        var row = list.Box("row").Sized(height: 54);
        row.Object.Add(new Image { TakesHits = true });
        var mark = row.Plate("well").Inset().Get<Image>()!;
        row.Heading("", 32).Inset(16, 0, 16);
        var toggle = row.Object.Add(new Toggle { Mark = mark });
        row.Object.SetActive(false);
        list.Object.SetActive(false);

        var made = closed.Object.Add(new DropDown { Caption = caption, List = list.Object.Add(new DropDownList { Row = toggle }), Options = options });
        made.SetSilently(chosen);
        return made;
    }

    /// <summary>A line that the player types.</summary>
    public InputField Input(string placeholder = "", int limit = 0)
    {
        var field = Plate("input");
        field.Get<Image>()!.TakesHits = true;
        var window = field.Box("window").Inset(30, 8, 30, 8);
        window.Object.Add<Mask>();
        var choice = window.Plate("well").At(0, 0, 0, 60, Corner.Left);
        var caret = window.Plate("bar/pink").At(0, 0, 6, 56, Corner.Left);
        return field.Object.Add(new InputField
        {
            Limit = limit, Label = window.Heading("", 48).Inset(), Placeholder = window.Description(placeholder, 40).Inset(),
            Caret = caret.Get<Image>(), Choice = choice.Get<Image>(),
        });
    }
}
