using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

// What lies directly on the location.
public sealed partial class Area
{
    /// <summary>How much wider than its tile a caption may be, except in the dock, whose tiles stand close.</summary>
    private const float Overhang = 16;

    /// <summary>A balance: its icon, the amount, and a plus that leads to more; without the plus its button is hidden.</summary>
    public Pill Pill(string icon, string amount = "", bool plus = true)
    {
        const float IconSize = 92;
        var pill = Plate("hud/pill");
        var picture = pill.Box("icon").At(-16, -9, IconSize, IconSize).Icon(icon, IconSize).At(0, 0, from: Corner.Middle);
        picture.ExplainMoney(on: pill.Get<Image>(), below: true);
        var label = pill.Text("amount", Phrase.Plain(amount), align: TextAlign.Left).Inset(84, 0, plus ? 76 : 16);
        var plate = Theme.Sprite("hud/plus");
        var (more, _) = pill.BareButton("plus", plate.Size, plate);
        more.At(6, 6, from: Corner.TopRight).Object.SetActive(plus);
        return pill.Object.Add(new Pill { Icon = picture, Amount = label, Plus = more });
    }

    /// <summary>A balance on the edge of a window.</summary>
    public Sign Purse(string icon, string amount = "")
    {
        var purse = Plate("hud/pill").Sized(184, 68);
        purse.Icon(icon, 80).At(-14, -7).ExplainMoney(on: purse.Get<Image>(), below: true);
        return purse.Object.Add(new Sign { Label = purse.Text("amount", Phrase.Plain(amount), 38).Inset(68, 0, 18) });
    }

    /// <summary>A small square button with an icon.</summary>
    public Button HudButton(string icon, float iconSize = 66)
    {
        var plate = Theme.Sprite("hud/button");
        var (button, face) = BareButton("button", plate.Size, plate);
        face.Icon(icon, iconSize).At(0, -5, from: Corner.Middle);
        return button;
    }

    /// <summary>A button at the side of the location; its icon and its words may reach out of it.</summary>
    /// <param name="top">Where the icon begins.</param>
    public HudTile HudTile(string icon, Phrase text = default, float iconSize = 100, float top = 4) =>
        Tile("hud/tile", icon, text, iconSize, top, "label", 30, Overhang);

    /// <summary>A lower one, for the row above the dock.</summary>
    public HudTile SmallTile(string icon, Phrase text = default, float iconSize = 118, float top = -14) =>
        Tile("hud/tile.small", icon, text, iconSize, top, "label", 30, Overhang);

    /// <summary>A button of the dock at the lower edge; the most used one is golden.</summary>
    public HudTile DockTile(string icon, Phrase text, bool main = false, float iconSize = 150, float top = -16) =>
        Tile(main ? "hud/dock.yellow" : "hud/dock", icon, text, iconSize, top, "dock", main ? 33 : 31, 0);

    /// <summary>A booster that runs down: its icon in a ring of time.</summary>
    public Booster Booster(string icon, Tint tint, Phrase text = default, float iconSize = 86)
    {
        var plate = Theme.Sprite($"hud/booster.{tint.Name()}");
        var (button, face) = BareButton("booster", plate.Size, plate);
        var time = face.Show("time", Theme.Sprite("hud/ring"));
        time.FillKind = FillKind.Radial;
        face.Show("begin", Theme.Sprite("hud/ring.end"));
        var end = face.Show("end", Theme.Sprite("hud/ring.end"));
        face.Icon(icon, iconSize).At(0, -4, from: Corner.Middle);
        return button.Object.Add(new Booster
        {
            Button = button, Ring = time, End = end, Caption = face.Label(text, 30).At(0, -14, plate.Size.X + Overhang, from: Corner.Bottom),
        });
    }

    /// <summary>A short fact that must be seen on anything.</summary>
    public Sign HudTag(Phrase text) => Sign("hud/tag", "tag", text, 30, new Padding(12, 18, 0, 2));

    /// <summary>Money that was just earned there.</summary>
    public Area Gain(string icon, string amount)
    {
        var gain = Row(0);
        gain.Icon(icon, 46);
        gain.Text("gain", Phrase.Plain(amount));
        return gain;
    }

    /// <summary>Points at a building where something can be collected or built.</summary>
    public Button Bubble(string icon)
    {
        var (button, face) = BareButton("bubble", new Vector2(118, 136));
        face.Plate("hud/bubble").At(0, -1);
        face.Show("point", Theme.Sprite("hud/point")).At(0, 108, from: Corner.Top);
        face.Icon(icon, 74).At(0, 21, from: Corner.Top);
        return button;
    }

    private HudTile Tile(string look, string icon, Phrase text, float iconSize, float top, string textStyle, float textSize, float overhang)
    {
        var plate = Theme.Sprite(look);
        var (button, face) = BareButton("tile", plate.Size, plate);
        var picture = face.Icon(icon, iconSize).At(0, top, from: Corner.Top);
        var caption = face.Text(textStyle, text, textSize).At(0, -8, plate.Size.X + overhang, from: Corner.Bottom);
        return button.Object.Add(new HudTile { Button = button, Face = face, Icon = picture, Caption = caption });
    }
}
