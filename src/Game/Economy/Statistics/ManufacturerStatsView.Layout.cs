using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManufacturerStatsView : ILayout
{
    /// <summary>Of a card that holds a row of machines, and of the line of it that tells their time.</summary>
    internal const float CardHeight = 364, TimeHeight = 36;

    [SceneData] private Area _tile = null!;
    [SceneData] private Image _image = null!;
    [SceneData] private TextLabel _income = null!, _prodTime = null!;

    [field: SceneData] public MarkedStatView Mark { get; private set; } = null!;

    /// <summary>Says which machine it is.</summary>
    [field: SceneData] internal TextLocalizationComponent Name { get; private set; } = null!;

    public void Build(Area area)
    {
        area.Plate("well/light").Inset();
        _tile = area.Plate("tile/white").At(0, 18, 116, 116, Corner.Top);
        _image = _tile.Icon("production/oven", 112).At(0, 0, from: Corner.Middle);
        Name = area.Heading(size: 32, align: TextAlign.Middle).Across(8, 138, 8, 40).Object.Add(new TextLocalizationComponent());
        _income = area.Heading(size: 28, align: TextAlign.Middle).Across(8, 178, 8, 36);
        _prodTime = area.Description(size: 28, align: TextAlign.Middle).Across(8, 214, 8, TimeHeight);
        Mark = area.Sticker("", Tint.Green).At(0, -10, from: Corner.Top).Object.Add(new MarkedStatView());
    }

    internal void SetLook(string icon, string name, object[] parameters)
    {
        _image.Sprite = Sprites.Get(icon);
        (Name.Params, Name.LocalizationKey) = (parameters, name);
    }
}
