namespace Velmora.Game;

/// <summary>Tells a virtual list how many rows there are, and fills those that are seen.</summary>
public interface ILeaderboardListSource
{
    int Count { get; }

    void SetIndex(LeaderboardVirtualItemPrefab view, int index);
}

/// <summary>Gives some rows a template of their own.</summary>
public interface IPrefabSource
{
    /// <summary>None for the usual one.</summary>
    LeaderboardVirtualItemPrefab? PrefabAt(int index);
}
