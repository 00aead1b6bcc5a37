using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManagersWindowTab : ILayout
{
    /// <summary>The button at the foot of the window lies over the end of the list.</summary>
    private const int RoomAtEnd = 200;

    /// <summary>Fills a page, or what a stage leaves of it.</summary>
    internal static ManagersWindowTab AddTo(Area page) => page.Add<ManagersWindowTab>().Sized(page.Rect.Size.X, page.Rect.Size.Y).Fill();

    public void Build(Area area) => _blocks = area.List(Gap.Small, new Padding(24, 24, Gap.Large, RoomAtEnd));

    private Area AddBlock(string header, Tint tint)
    {
        var block = _blocks.Section(header, tint, 4, ManagerPanel.Width, ManagerItemPanel.Height, Gap.Small);
        block.Get<GridGroup>()!.Alignment = Corner.Top.Anchor();
        return block;
    }

    private Area AddWarning(string icon, Phrase text) => Get<Area>()!.Note(icon, text).At(0, 0, 760, from: Corner.Middle);
}
