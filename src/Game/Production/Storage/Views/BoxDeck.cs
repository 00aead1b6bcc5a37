using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The places for boxes in a bay: two rows of five beside the vehicle, and more on top of those.</summary>
internal static class BoxDeck
{
    private const int Row = 5, Layer = 2 * Row;

    /// <summary>From box to box, from the bay's middle to the first row, and from layer to layer.</summary>
    private const float Step = 3.9f, FirstRow = 2.5f, Height = 2.7f;

    /// <param name="side">1 or -1: on which side of the bay's x the rows lie.</param>
    public static List<SceneObject> Build(SceneObject bay, int side, int layers) => [.. Enumerable.Range(0, Layer * layers).Select(i =>
    {
        var holder = new SceneObject($"box {i + 1}", bay);
        holder.Pose.LocalPosition = new(side * (FirstRow + i % Layer / Row * Step), i / Layer * Height, (Row / 2 - i % Row) * Step);
        holder.Pose.LocalAngles = new(0, i * 5 % 3 * 4 - 4, 0);
        return holder;
    })];
}
