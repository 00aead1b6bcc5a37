/*
 * Checks a pool that hands out returned views again, the one returned first being the first to
 * leave, and makes a new view when none is waiting.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class SimpleViewPoolTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Views_come_back_in_the_order_in_which_they_were_returned()
    {
        var yard = host.Add(new SceneObject("yard"));
        var pool = new SimpleViewPool<RotateWithSpeed>([new SceneObject("truck").Add<RotateWithSpeed>()], yard, "Truck");
        var first = pool.GetWithOptions().SetPositioning(Vector3.One, Quaternion.Identity).SetActive().Ready();
        var second = pool.Get();
        // A view is named after the pool's label and its own object id, and lies below the given
        // parent.
        Assert.Equal(($"Truck {first.Object.Id}", Vector3.One, yard), (first.Object.Name, first.Pose.Position, first.Object.Parent));

        pool.Return(second);
        pool.Return(first);
        Assert.False(first.Object.ActiveSelf);
        Assert.Same(second, pool.Get());
        Assert.True(pool.GetWithOptions().SetActive().Ready() == first && first.Object.ActiveSelf);
        // Both returned views are out again, so the pool has to make another.
        Assert.NotSame(first, pool.Get());
    }
}
