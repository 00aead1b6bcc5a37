using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How much of one product the warehouse holds.</summary>
public sealed partial class ProductsTypeLoadPanel : Component
{
    private Image _icon = null!;
    private TextLabel _countTxt = null!;
    private TextLocalizationComponent _nameText = null!;

    /// <param name="name">A key of the game's texts.</param>
    public void Show(string icon, string name) => (_icon.Sprite, _nameText.LocalizationKey) = (Sprites.Get(icon), name);

    public void SetCount(int count) => _countTxt.Text = count.ToString();
}
