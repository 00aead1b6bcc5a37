namespace Velmora.Game;

public sealed partial class TransportingWindow : ILayout
{
    public void Build(Area area) => _views = BuildFrame(area, 1);
}
