using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManufacturerStatsView : ILayout
{
    private const int RoomForMark = 38;

    [SceneData] private Area _tile = null!;
    [SceneData] private Image _image = null!;
    [SceneData] private TextLabel _name = null!, _income = null!, _prodTime = null!;

    [field: SceneData] public MarkedStatView Mark { get; private set; } = null!;

    public void Build(Area area)
    {
        area.AsColumn(4, new Padding(Gap.Tight, Gap.Tight, RoomForMark, Gap.Small)).Get<VerticalGroup>()!.Alignment = new(0, 1);
        area.Plate("well/light").Inset();
        _tile = area.Centred().Plate("tile/white").Sized(116, 116);
        _image = _tile.Icon("production/oven", 0).Inset();
        _name = area.Heading(size: TextSize.Medium, align: TextAlign.Middle);
        _income = area.Heading(size: TextSize.Small, align: TextAlign.Middle);
        _prodTime = area.Description(size: TextSize.Small, align: TextAlign.Middle);
        Mark = area.Sticker("", Tint.Green).At(0, -10, from: Corner.Top).Object.Add(new MarkedStatView());
    }

    internal void SetLook(string icon, Phrase name)
    {
        _image.Sprite = Sprites.Get(icon);
        _name.Say(name);
    }
}
