using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class FieldStorageView
{
    private const int Row = 5, Rows = 2;

    /// <summary>How far the boxes lie apart, and where the first row of them and the truck are, seen across the bay from its middle.</summary>
    private const float Step = 3.9f, FirstRow = -2.5f, Truck = 5.7f;

    /// <summary>Makes the bay that a place is the middle of: z runs along it, and x to the road.</summary>
    public static void Build(SceneObject bay)
    {
        var truck = new SceneObject("truck", bay);
        truck.Pose.LocalPosition = new(Truck, 0, 0);
        var crane = CraneBase.Build<CraneMoving>(bay);
        crane._transport = truck.Pose;
        crane._crane.LocalPosition = new(0, CraneMoving.Rest, 0);
        bay.Add(new FieldStorageView
        {
            _item = [.. Enumerable.Range(0, Row * Rows).Select(Holder)], _craneMoving = crane, AudioSource = bay.Add(new CityAudioSource()),
        });

        SceneObject Holder(int i)
        {
            var holder = new SceneObject($"box {i + 1}", bay);
            holder.Pose.LocalPosition = new(FirstRow - i / Row * Step, 0, (Row / 2 - i % Row) * Step);
            holder.Pose.LocalAngles = new(0, i * 5 % 9 - 4, 0);
            return holder;
        }
    }
}
