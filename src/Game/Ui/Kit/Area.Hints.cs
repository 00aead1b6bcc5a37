using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    /// <summary>A hint in a bubble whose point lies in the middle of its upper or its lower edge.</summary>
    /// <param name="name">Stands above the text.</param>
    /// <param name="use">Stands between the two.</param>
    public Sign Tooltip(Phrase text, float width = 500, Corner pointAt = Corner.Top, Phrase name = default, Phrase use = default)
    {
        var bubble = Fitted("tooltip").AsColumn(0, new Padding(26, 20, 20, 20)).Sized(width);
        bubble.Object.Add(new Image { Sprite = Theme.Sprite("tooltip") });
        bubble.Box("point").Sized(52, 24).Show("point", Theme.Sprite("tooltip/point"));
        PointFrom(bubble, pointAt);
        if (!name.IsEmpty) bubble.Heading(name, TextSize.Medium);
        if (!use.IsEmpty) bubble.Text("tooltip", use, align: TextAlign.Left).Wrap = true;
        var label = bubble.Text("tooltip", text, align: TextAlign.Left);
        label.Wrap = true;
        return bubble.Object.Add(new Sign { Label = label });
    }

    /// <summary>Lets the point of a bubble stand out of its upper or its lower edge.</summary>
    internal static void PointFrom(Component bubble, Corner edge)
    {
        var point = bubble.Object.Children[0].Get<Area>()!.At(0, -20, from: edge);
        point.Object.Children[0].Get<Image>()!.At(0, 0, from: Corner.Middle).Turned(edge == Corner.Top ? 0 : 180);
    }

    public Toast Toast(Phrase text = default, string amount = "", string icon = "sign/tick")
    {
        var plate = Plate("toast").AsRow(14, new Padding(14, 18, 0, 0));
        var picture = plate.Icon(icon, 76);
        var said = plate.Text("toast", text, align: TextAlign.Left).Fill();
        var gained = plate.Text("toast/amount", Phrase.Plain(amount));
        gained.PictureSize = 1.4f;
        plate.Object.Add<CanvasGroup>(); // it fades as a whole
        return plate.Object.Add(new Toast { Icon = picture, Text = said, Amount = gained });
    }

    /// <summary>A blue dot with an i that explains something in a bubble.</summary>
    public TooltipButton Info(Phrase text = default, float size = 56) => TooltipButton.Dot(Box("info").Sized(size, size), text);
}
