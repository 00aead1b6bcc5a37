/*
 * Builds the titled window and keeps its list, to which AddItem adds panels.
 */
namespace Velmora.Game;

public sealed partial class PrestigeWindow : ILayout
{
    public void Build(Area area) => _content = area.Window("Grow your factory", titleSize: 56).At(22, 200).Content.List(35, new(26, 26, 34, 34));
}
