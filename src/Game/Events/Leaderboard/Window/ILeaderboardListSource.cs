namespace Velmora.Game;

/// <summary>Tells a virtual list how many rows there are, and fills those that are seen.</summary>
public interface ILeaderboardListSource
{
    int Count { get; }

    void SetIndex(LeaderboardVirtualItemPrefab view, int index);
}
