/*
 * Writes the icon, name and count it is given into one panel's widgets; Show looks the sprite up
 * by name, and SetCount replaces only the number.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How much of one product the warehouse holds.</summary>
public sealed partial class ProductsTypeLoadPanel : Component
{
    private Image _icon = null!;
    private TextLabel _countTxt = null!, _nameText = null!;

    public void Show(string icon, string name) => (_icon.Sprite, _nameText.Text) = (Sprites.Get(icon), name);

    public void SetCount(int count) => _countTxt.Text = count.ToString();
}
