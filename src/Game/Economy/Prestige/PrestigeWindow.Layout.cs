using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PrestigeWindow : ILayout
{
    [SceneData] private Area _content = null!;

    private ScrollView _scroll => _content.Object.Parent!.Get<ScrollView>()!;

    public void Build(Area area) => _content = area.Window("head.prestige", titleSize: 56).At(22, 200).Content.List(35, new(26, 26, 34, 34));
}
