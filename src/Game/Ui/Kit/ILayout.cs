namespace Velmora.Game;

/// <summary>Builds what a component shows, in the half of its class that lies in a file of its own. It runs once, before all hooks.</summary>
public interface ILayout
{
    void Build(Area area);
}
