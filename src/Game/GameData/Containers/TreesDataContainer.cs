/*
 * Receives copies of the tree and test tables, matched by row class.
 */
namespace Velmora.Game;

/// <summary>The data of trees.</summary>
public sealed class TreesDataContainer : IPartialGameDataContainer
{
    public readonly StringKeyArray<TreeData> TreesData = new([]);
    public readonly StringKeyArray<ABTestData> ABData = new([]);
}
