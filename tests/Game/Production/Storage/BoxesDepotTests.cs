namespace Velmora.Game.Tests;

public sealed class BoxesDepotTests : IDisposable
{
    /// <summary>The tank takes no boxes, so they stay in the depot.</summary>
    private readonly GameDriver _game = new(new GameSetup().Sheet<BuildingsData>("syrup1", tank => tank.RawMaterialStorageCapacity = 0));

    private IBoxesDepotStorages Depot => _game.Get<IBoxesDepotStorages>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_helicopter_brings_what_fits_and_comes_again_only_when_it_has_left()
    {
        var flights = new List<string>();
        Depot.FillStorages(3, () => flights.Add("first"));
        Depot.FillStorages(100, () => flights.Add("second"));
        _game.SkipUntil(() => flights.Count == 1, within: 20);
        Assert.InRange(Depot.TotalStoredItems, 2, 3);
        _game.SkipUntil(() => flights.Count == 2, within: 20);
        Assert.Equal(["first", "second"], flights);
        Assert.Equal(Depot.TotalCapacity, Depot.TotalStoredItems);

        _game.Restart();
        Assert.Equal(Depot.TotalCapacity, Depot.TotalStoredItems);
        Assert.Equal(Depot.TotalCapacity,
            _game.Find("depot bay").Children.Count(static place => place.Name.StartsWith("box ", StringComparison.Ordinal) && place.ActiveSelf));
    }

    [Fact]
    public void A_game_that_ends_before_the_helicopter_lands_has_its_boxes()
    {
        const int Boxes = 4;
        Depot.FillStorages(Boxes, null);
        _game.Pass(.5);
        Assert.Equal(0, Depot.TotalStoredItems);

        _game.Kill();
        Assert.Equal(Boxes, Depot.TotalStoredItems);
    }
}
