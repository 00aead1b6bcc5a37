namespace Velmora.Game;

public sealed partial class ManagersWindowTab : ILayout
{
    public void Build(Area area)
    {
        _blocks = area.List(35, new(24, 24, 32, 200));
        area.SayWhileEmpty(_blocks, "menu/managers", "empty.managers");
    }

    private Area AddBlock(string header, Tint tint) => _blocks.Section(header, tint, 4, ManagerItemPanel.Width, ManagerItemPanel.Height, gap: 16);
}
