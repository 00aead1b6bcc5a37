/*
 * Builds the full window and keeps its list in _content, from whose parent _scroll is looked up at
 * each use.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigeWindow : ILayout
{
    [SceneData] private Area _content = null!;

    private ScrollView _scroll => _content.Object.Parent!.Get<ScrollView>()!;

    public void Build(Area area) => _content = area.FullWindow("head.prestige").Content.List(Gap.Wide);
}
