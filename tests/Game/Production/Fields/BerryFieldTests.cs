using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class BerryFieldTests : IDisposable
{
    private readonly Farm farm = new();
    private readonly List<(IBush Bush, FieldWorker.BerryFree OnDone)> ripe = [], dry = [];

    public BerryFieldTests() => Watch();

    private BerryFieldController Field => farm.Field;

    private BerryBushController Bush => Field.BerryBushControllers[0];

    public void Dispose() => farm.Dispose();

    [Fact]
    public void A_bush_is_picked_watered_and_grows_in_two_halves()
    {
        var states = new List<BerryBushState>();
        Bush.BushStateChangedEvent += states.Add;
        Pick();
        Water();
        Assert.Equal((41, 1), (Field.GetBushesWithBerriesCount(), Field.GetGrowingBushesCount()));
        float half = Bush.GrowthTime / 2;

        farm.Host.Pass(half - 1);
        Assert.Equal([BerryBushState.NeedWatering, BerryBushState.WateredGrow1], states);
        // What happens now counts for the second half alone.
        farm.Neighbours.Answer((IVipManagers it) => it.GetVipMangerEffect2ByType(default), .5f);
        farm.Host.Pass(2);
        Assert.Equal(BerryBushState.WateredGrow2, states[^1]);
        farm.Host.Pass(half / 2 - 2);
        Assert.Equal(3, states.Count);
        farm.Host.Pass(2);
        Assert.Equal((BerryBushState.Full, 4), (Bush.BushState, states.Count));
    }

    [Fact]
    public void Another_tree_comes_when_a_bush_is_watered_after_it_was_picked()
    {
        var (old, tree) = (farm.Data.TreesData[0], farm.Data.TreesData[3]);
        var (ripeBush, dryBush, wateredBush) = (Bush, Field.BerryBushControllers[1], Field.BerryBushControllers[2]);
        Pick(dryBush);
        Pick(wateredBush);
        wateredBush.SetParameters(BerryBushesParameters.Employed);

        Field.UpdateBushModels(tree);
        Assert.Equal(tree, Field.CurrentTreeParameters);
        Assert.Equal(old, ripeBush.CurrentTreeParameters);
        Pick(ripeBush);
        foreach (var bush in (BerryBushController[])[ripeBush, dryBush, wateredBush]) bush.OnWatering();
        Assert.Equal([tree, tree, old], [ripeBush.CurrentTreeParameters, dryBush.CurrentTreeParameters, wateredBush.CurrentTreeParameters]);

        wateredBush.BeginGrow();
        wateredBush.OnWatering();
        Assert.Equal((tree, null), (wateredBush.CurrentTreeParameters, wateredBush.NewTreeParameters));
    }

    [Fact]
    public void Boxes_that_find_no_room_wait_at_their_bushes()
    {
        farm.Host.Step();
        var (bush, onDone) = ripe[0];
        int room = farm.Data.FieldStorageCapacity;
        for (int i = 0; i < room; i++) Assert.True(onDone(Field.BerryBushControllers[i]));
        Assert.False(onDone(Field.BerryBushControllers[room]));
        Field.BerryBushControllers[room].SetParameters(BerryBushesParameters.AwaitingUnload);
        ripe.Clear();
        farm.Host.Pass(1);
        Assert.Equal((0, room), (ripe.Count, farm.Controller.ItemsInStorage(0)));

        // A truck makes room for the one that waits, then for two more.
        var log = new List<string>();
        var truck = SceneObject.Copy(new BundleController(CityEventType.None).GetTransportViewPrefab()!).Get<BerryTruckView>()!;
        farm.Controller.TakeFromStorage(3, 0, truck, () => log.Add("loaded"), () => log.Add("box"));
        farm.Host.Pass(.3);
        Assert.Equal((room, false), (Field.CountInStorage, Field.BerryBushControllers[room].IsAwaitingUnload));
        farm.Host.Pass(2 * 1.9);
        Assert.Equal((room - 2, "box box box"), (Field.CountInStorage, string.Join(' ', log)));
        farm.Host.Pass(1.9);
        Assert.Equal("loaded", log[^1]);
        Assert.Equal((0, 0), (farm.Controller.ItemsInStorage(3), ripe.Count(offer => offer.Bush == bush)));
    }

    [Fact]
    public void Fields_grow_on_after_a_restart()
    {
        Pick();
        Water();
        Pick(Field.BerryBushControllers[1]);
        Field.BerryBushControllers[1].SetParameters(BerryBushesParameters.Reserved);
        Field.UpdateBushModels(farm.Data.TreesData[1]);
        farm.Host.Pass(10.5);
        var before = Field.GetSnapshot();
        farm.Controller.Save();
        farm.Start();

        var after = Field.GetSnapshot();
        Assert.Equal((2, farm.Data.TreesData[1].TreeID), (after.BoxesInStorage, after.BushesSnapShots!.Snapshots[0].NewBushModelID));
        Assert.Equal(before.BushesSnapShots!.Snapshots[0].GrowingEndTime, after.BushesSnapShots.Snapshots[0].GrowingEndTime);
        Assert.Equal((BerryBushState.NeedWatering, true), (Field.BerryBushControllers[1].BushState, Field.BerryBushControllers[1].IsFree));
    }

    [Fact]
    public void A_rest_of_work_that_was_saved_counts_in_whole_seconds_and_for_one_bush_at_most()
    {
        if (farm.Controller.PickersBrigades.Count == 0) farm.Controller.BuyPickers();
        farm.Controller.Save();
        farm.EditSaved<FieldsWorkersSnapshots>("fields.pickers", static pickers =>
        {
            pickers.Level = 3;
            pickers.Snapshots[0].RemainingWorkTime = 3000;
        });
        farm.Start();

        double rest = TimeWork(), whole = TimeWork();
        Assert.True(whole % 1 > .3);
        Assert.Equal(Math.Floor(whole), rest, .1);

        double TimeWork()
        {
            var picker = farm.Controller.PickersBrigades.FieldsBrigades[0];
            farm.Host.StepUntil(() => picker.GetSnapshot().RemainingWorkTime >= 0, within: 100);
            double begin = Clock.Time;
            farm.Host.StepUntil(() => picker.GetSnapshot().RemainingWorkTime < 0, within: 100);
            return Clock.Time - begin;
        }
    }

    private void Watch()
    {
        Field.FullBushEvent += (bush, onDone) => ripe.Add((bush, onDone));
        Field.NeedWateringEvent += (bush, onDone) => dry.Add((bush, onDone));
    }

    /// <summary>As a picker does.</summary>
    private void Pick(BerryBushController? bush = null)
    {
        if (ripe.Count == 0) farm.Host.Step();
        ripe[0].OnDone(bush ?? Bush);
    }

    private void Water()
    {
        farm.Host.Step();
        dry[0].OnDone(dry[0].Bush);
    }
}
