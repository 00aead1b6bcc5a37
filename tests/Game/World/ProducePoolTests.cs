/*
 * Tests how ProducePoolController lends boxes and other produce to places and takes them back. The
 * constructor loads the main scene before it reads ProducePoolController.Instance, and each test
 * then adds places to the active scene and asks for produce. Whether a thing can be lent follows
 * from what is active: one in sight is in use, one under a hidden place may be taken for another.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ProducePoolTests : IDisposable
{
    private readonly TestHost _host = new(start: GameScenes.Register);
    private readonly ProducePoolController _pools;

    public ProducePoolTests()
    {
        _host.Load(LoadCanvas.MainSceneName);
        _pools = ProducePoolController.Instance;
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_hidden_place_keeps_its_box_until_another_place_needs_one()
    {
        var (first, second) = (AddPlace(), AddPlace());
        _pools.AddToStorage(ProducePoolType.BerryBox, first);
        var box = Assert.Single(first.Children);
        Assert.True(box.ActiveInScene);

        first.SetActive(false);
        // The hidden place already holds a box, so asking again must neither add a second nor swap
        // the first.
        _pools.AddToStorage(ProducePoolType.BerryBox, first);
        Assert.Same(box, Assert.Single(first.Children));

        box.Pose.LocalPosition = new(1, 2, 3);
        _pools.AddToStorage(ProducePoolType.BerryBox, second);
        Assert.Same(box, Assert.Single(second.Children));
        // The box was moved by hand while in its old place. A new place must get it at the zero
        // position and in sight.
        Assert.Equal((default, true), (box.Pose.LocalPosition, box.ActiveInScene));

        first.SetActive(true);
        // Showing the first place again does not bring its box back, and as the second still uses
        // that one, the next request must yield a different box.
        Assert.Empty(first.Children);
        _pools.AddToStorage(ProducePoolType.BerryBox, first);
        Assert.NotSame(box, Assert.Single(first.Children));
    }

    [Fact]
    public void Every_kind_has_a_pool_that_grows_when_all_of_it_is_in_use()
    {
        foreach (var type in Enum.GetValues<ProducePoolType>().Except([ProducePoolType.No]))
        {
            // The first request comes before the count, so the size is that of a pool already in
            // use: 1 for kinds below FinishedProduct1 and 10 from there on.
            var holder = _pools.GetProduceFromPool(type)!.Parent!;
            int made = holder.Children.Count;
            Assert.Equal(type < ProducePoolType.FinishedProduct1 ? 1 : 10, made);
            // Switching all of them on marks them as lent, which forces the next request to make
            // one more at the end of the holder.
            foreach (var produce in holder.Children) produce.SetActive(true);
            var another = _pools.GetProduceFromPool(type);
            Assert.Equal(made + 1, holder.Children.Count);
            Assert.Same(holder.Children[^1], another);
        }
    }

    [Fact]
    public void What_was_destroyed_with_its_place_is_not_lent_again()
    {
        var (sold, place) = (AddPlace(), AddPlace());
        _pools.AddToStorage(ProducePoolType.Capsule, sold);
        // Destroying the place destroys the lent capsule with it, so the pool must not offer that
        // one again.
        sold.Destroy();
        _pools.AddToStorage(ProducePoolType.Capsule, place);
        Assert.True(Assert.Single(place.Children).ActiveInScene);
    }

    [Fact]
    public void Cargo_that_nobody_sees_takes_nothing()
    {
        var place = AddPlace();
        _pools.AddToStorage(ProducePoolType.No, place);
        Assert.Empty(place.Children);
        // AddToStorage passes over No in silence, while asking the pool directly for No gives null
        // and writes an error.
        Assert.DoesNotContain(_host.Lines, line => line.Text.StartsWith("There is no pool", StringComparison.Ordinal));
        Assert.Null(_pools.GetProduceFromPool(ProducePoolType.No));
        Assert.Contains(_host.Lines, line => line is { Level: JournalLevel.Error, Text: "There is no pool of type No" });
    }

    private static SceneObject AddPlace()
    {
        var place = new SceneObject("place");
        Scenes.Enter(Scenes.Active, place);
        return place;
    }
}
