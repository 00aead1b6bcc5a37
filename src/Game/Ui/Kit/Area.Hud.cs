using Velmora.Engine;

namespace Velmora.Game;

// What lies directly on the location.
public sealed partial class Area
{
    /// <summary>A balance: its icon, the amount, and a plus that leads to more.</summary>
    public Pill Pill(string icon, string amount = "")
    {
        const float IconSize = 92;
        var pill = Plate("hud/pill");
        pill.Icon(icon, IconSize).At(-16, -9);
        var label = pill.Text("amount", amount, align: TextAlign.Left).Inset(84, 0, 76);
        var plate = Theme.Sprite("hud/plus");
        var (plus, _) = pill.BareButton("plus", plate.Size, plate);
        plus.At(6, 6, from: Corner.TopRight);
        return pill.Object.Add(new Pill { Amount = label, Plus = plus });
    }

    /// <summary>A balance on the edge of a window.</summary>
    public Sign Purse(string icon, string amount = "")
    {
        var purse = Plate("hud/pill").Sized(212, 72);
        purse.Icon(icon, 86).At(-8, -8);
        return purse.Object.Add(new Sign { Label = purse.Text("amount", amount, 42, TextAlign.Left).Inset(74, 0, 20) });
    }

    /// <summary>A small square button with an icon.</summary>
    public Button HudButton(string icon, float iconSize = 66)
    {
        var plate = Theme.Sprite("hud/button");
        var (button, face) = BareButton("button", plate.Size, plate);
        face.Icon(icon, iconSize).At(0, -5, from: Corner.Middle);
        return button;
    }
}
