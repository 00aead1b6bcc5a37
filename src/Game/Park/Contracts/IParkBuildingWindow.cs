namespace Velmora.Game;

/// <summary>The sheet of one trade post.</summary>
public interface IParkBuildingWindow
{
    void EnableView(string id);

    /// <summary>Nothing happens while it shows another post.</summary>
    void UpdateView(string id);
}
