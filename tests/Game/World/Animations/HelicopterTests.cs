/*
 * Checks the helicopter, the blueprint that it fetches from the workshop's yard, and the
 * animations of the hall. Everything is built into one shared place object, which a test adds to
 * the host before time can pass. The tests then call the animations in awkward orders, twice or in
 * mid-flight, and look at callbacks, Animator states and visible children.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class HelicopterTests : IDisposable
{
    /// <summary>
    /// Seconds to wait for a flight; longer than any flight here needs, so its callback has run by
    /// then.
    /// </summary>
    private const double Flight = 10;

    private readonly TestHost _host = new();
    private readonly SceneObject _place = new("place");

    [Fact]
    public void A_helicopter_called_twice_comes_once_and_tells_the_last_caller()
    {
        HelicopterAnimations.Build(_place);
        _host.Add(_place);
        var helicopter = _place.GetBelow<HelicopterAnimations>()!;
        var told = new List<string>();

        helicopter.Arrive(() => told.Add("first"));
        _host.Pass(1);
        Assert.Equal("fly", Pilot());
        // The second call comes in mid-flight. It replaces the callback but starts no new arrival,
        // so "first" is never told.
        helicopter.Arrive(() => told.Add("second"));
        _host.Pass(Flight);
        Assert.Equal(["second"], told);
        Assert.Equal("wait", Pilot());

        helicopter.Depart(() => told.Add("gone"));
        _host.Pass(Flight);
        Assert.Equal(["second", "gone"], told);
        Assert.Equal("away", helicopter.Get<Animator>()!.State);

        string Pilot() => _place.FindChildRecursive("people/pilot")!.Get<Animator>()!.State;
    }

    [Fact]
    public void A_blueprint_grows_is_fetched_once_and_leaves_an_empty_place()
    {
        var workshop = AddWorkshop();
        // Managers are numbered from 1 here but from 0 in their models: manager 2 is
        // "people/manager.1.body".
        workshop.SetActiveManager(2);
        foreach (var (stage, builders) in new[] { (0, 3), (1, 3), (3, 0) })
        {
            workshop.SetBluprint(Order(stage));
            _host.Pass(2);
            // One shown print after each stage means that the new look replaced the last one
            // instead of joining it.
            Assert.Equal(1, Shown("Print2"));
            Assert.Equal(builders, Shown("people/builder"));
        }

        int flights = 0;
        workshop.RemoveBlueprint(() => flights++);
        // The two callbacks add different amounts, so the sum tells who was called: 1 is the first
        // alone, 10 the second, 11 both. Unlike an arrival, a removal keeps its first caller.
        workshop.RemoveBlueprint(() => flights += 10);
        _host.Pass(Flight);
        Assert.Equal((1, true, 0), (flights, workshop.HelicopterDeparted, Shown("Print2")));
        Assert.Equal((0, 1), (Seen("people/manager.0.body"), Seen("people/manager.1.body")));

        static int Seen(string model) => ModelView.Shown.Count(view => view.Model == model);
    }

    [Fact]
    public void Builders_drop_in_once_however_often_the_first_stage_is_shown()
    {
        var workshop = AddWorkshop();
        // The builder is still inactive before the first stage is shown, so the search has to
        // include hidden objects.
        var builder = _place.GetBelow<WorkShopCharacterAnimations>(inactiveToo: true)!.Get<Animator>()!;
        foreach (string state in (string[])["building", "hammer"])
        {
            // The same stage is set twice. Only the first time starts with "building"; the second
            // finds the builder at "hammer", not at his entrance again.
            workshop.SetBluprint(Order(0));
            _host.Step(2);
            Assert.Equal(state, builder.State);
            _host.Pass(2);
        }
    }

    [Fact]
    public void The_end_of_a_flight_that_was_cut_short_leaves_the_next_blueprint_alone()
    {
        var workshop = AddWorkshop();
        workshop.SetBluprint(Order(3));
        workshop.RemoveBlueprint(null);
        // Six seconds are within the flight. The ten after the new blueprint reach past the moment
        // when the old flight would have ended, so a late ending would remove the new print.
        _host.Pass(6);
        workshop.EndFly();
        workshop.SetBluprint(Order(0));
        _host.Pass(Flight);

        Assert.Equal(1, Shown("Print2"));
        Assert.Equal("away", workshop.Get<Animator>()!.State);
    }

    [Fact]
    public void The_hall_takes_up_its_work_again_after_it_was_hidden()
    {
        WorkshopAnimations.Build(_place);
        _host.Add(_place);
        var hall = _place.Get<WorkshopAnimations>()!;
        _host.Pass(1);
        Assert.Equal("idle", hall.Get<Animator>()!.State);

        hall.SetWork();
        _host.Pass(1);
        // Hiding the hall interrupts its Animator; the work must be resumed without another
        // SetWork.
        _place.SetActive(false);
        _place.SetActive(true);
        _host.Pass(2);
        Assert.Equal("work", hall.Get<Animator>()!.State);
        // The state is only a name; the stretched load shows that the clip really moves something.
        Assert.True(_place.Find("load")!.Pose.LocalScale.Y > 1.1f, "its load hangs low");
    }

    public void Dispose() => _host.Dispose();

    private WorkshopBlueprintAnimation AddWorkshop()
    {
        WorkshopBlueprintAnimation.Build(_place);
        _host.Add(_place);
        return _place.Get<WorkshopBlueprintAnimation>()!;
    }

    /// <summary>
    /// Counts direct children that are switched on themselves; those hidden or deeper down do not
    /// count.
    /// </summary>
    private int Shown(string name) => _place.Children.Count(child => child.Name == name && child.ActiveSelf);

    private static WorkshopBlueprintOrderSnapshot Order(int stage) =>
        new() { BlueprintID = "Print2", Stage = stage, EndTimestamp = new GameTimestamp() };
}
