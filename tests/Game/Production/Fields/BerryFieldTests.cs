using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class BerryFieldTests : IDisposable
{
    private readonly Farm _farm = new();
    private readonly List<(IBush Bush, FieldWorker.BerryFree OnDone)> _ripe = [], _dry = [];

    public BerryFieldTests() => Watch();

    private BerryFieldController Field => _farm.Field;

    private BerryBushController Bush => Field.BerryBushControllers[0];

    public void Dispose() => _farm.Dispose();

    [Fact]
    public void A_bush_is_picked_watered_and_grows_in_two_halves()
    {
        var states = new List<BerryBushState>();
        Bush.BushStateChangedEvent += states.Add;
        Pick();
        Water();
        Assert.Equal((41, 1), (Field.GetBushesWithBerriesCount(), Field.GetGrowingBushesCount()));
        float half = Bush.GrowthTime / 2;

        _farm.Host.Pass(half - 1);
        Assert.Equal([BerryBushState.NeedWatering, BerryBushState.WateredGrow1], states);
        // What happens now counts for the second half alone.
        _farm.Neighbours.Answer((IVipManagers it) => it.GetVipMangerEffect2ByType(default), .5f);
        _farm.Host.Pass(2);
        Assert.Equal(BerryBushState.WateredGrow2, states[^1]);
        _farm.Host.Pass(half / 2 - 2);
        Assert.Equal(3, states.Count);
        _farm.Host.Pass(2);
        Assert.Equal((BerryBushState.Full, 4), (Bush.BushState, states.Count));
    }

    [Fact]
    public void Another_tree_comes_when_a_bush_is_watered_after_it_was_picked()
    {
        var (old, tree) = (_farm.Data.TreesData[0], _farm.Data.TreesData[3]);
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
        _farm.Host.Step();
        var (bush, onDone) = _ripe[0];
        int room = _farm.Data.FieldStorageCapacity;
        for (int i = 0; i < room; i++) Assert.True(onDone(Field.BerryBushControllers[i]));
        Assert.False(onDone(Field.BerryBushControllers[room]));
        Field.BerryBushControllers[room].SetParameters(BerryBushesParameters.AwaitingUnload);
        _ripe.Clear();
        _farm.Host.Pass(1);
        Assert.Equal((0, room), (_ripe.Count, _farm.Controller.ItemsInStorage(0)));

        // A truck makes room for the one that waits, then for two more.
        var log = new List<string>();
        var truck = SceneObject.Copy(new BundleController(CityEventType.None).GetTransportViewPrefab()!).Get<BerryTruckView>()!;
        _farm.Controller.TakeFromStorage(3, 0, truck, () => log.Add("loaded"), () => log.Add("box"));
        _farm.Host.Pass(.3);
        Assert.Equal((room, false), (Field.CountInStorage, Field.BerryBushControllers[room].IsAwaitingUnload));
        _farm.Host.Pass(2 * 1.9);
        Assert.Equal((room - 2, "box box box"), (Field.CountInStorage, string.Join(' ', log)));
        _farm.Host.Pass(1.9);
        Assert.Equal("loaded", log[^1]);
        Assert.Equal((0, 0), (_farm.Controller.ItemsInStorage(3), _ripe.Count(offer => offer.Bush == bush)));
    }

    [Fact]
    public void Fields_grow_on_after_a_restart()
    {
        Pick();
        Water();
        Pick(Field.BerryBushControllers[1]);
        Field.BerryBushControllers[1].SetParameters(BerryBushesParameters.Reserved);
        Field.UpdateBushModels(_farm.Data.TreesData[1]);
        _farm.Host.Pass(10.5);
        var before = Field.GetSnapshot();
        _farm.Controller.Save();
        _farm.Start();

        var after = Field.GetSnapshot();
        Assert.Equal((2, _farm.Data.TreesData[1].TreeID), (after.BoxesInStorage, after.BushesSnapShots!.Snapshots[0].NewBushModelID));
        Assert.Equal(before.BushesSnapShots!.Snapshots[0].GrowingEndTime, after.BushesSnapShots.Snapshots[0].GrowingEndTime);
        Assert.Equal((BerryBushState.NeedWatering, true), (Field.BerryBushControllers[1].BushState, Field.BerryBushControllers[1].IsFree));
    }

    [Fact]
    public void A_rest_of_work_that_was_saved_counts_in_whole_seconds_and_for_one_bush_at_most()
    {
        if (_farm.Controller.PickersBrigades.Count == 0) _farm.Controller.BuyPickers();
        _farm.Controller.Save();
        _farm.EditSaved<FieldsWorkersSnapshots>("fields.pickers", static pickers =>
        {
            pickers.Level = 3;
            pickers.Snapshots[0].RemainingWorkTime = 3000;
        });
        _farm.Start();

        double rest = TimeWork(), whole = TimeWork();
        Assert.True(whole % 1 > .3);
        Assert.Equal(Math.Floor(whole), rest, .1);

        double TimeWork()
        {
            var picker = _farm.Controller.PickersBrigades.FieldsBrigades[0];
            _farm.Host.StepUntil(() => picker.GetSnapshot().RemainingWorkTime >= 0, within: 100);
            double begin = Clock.Time;
            _farm.Host.StepUntil(() => picker.GetSnapshot().RemainingWorkTime < 0, within: 100);
            return Clock.Time - begin;
        }
    }

    private void Watch()
    {
        Field.FullBushEvent += (bush, onDone) => _ripe.Add((bush, onDone));
        Field.NeedWateringEvent += (bush, onDone) => _dry.Add((bush, onDone));
    }

    /// <summary>As a picker does.</summary>
    private void Pick(BerryBushController? bush = null)
    {
        if (_ripe.Count == 0) _farm.Host.Step();
        _ripe[0].OnDone(bush ?? Bush);
    }

    private void Water()
    {
        _farm.Host.Step();
        _dry[0].OnDone(_dry[0].Bush);
    }
}
