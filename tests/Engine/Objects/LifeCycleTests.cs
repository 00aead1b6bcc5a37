/*
 * Checks when and in which order components get their hooks as objects are entered, shown, moved
 * and destroyed, and how the tree is searched and rearranged. Make builds an object with a Probe
 * that is in no scene unless its parent is; Scenes.Enter or _host.Add brings it in, and _host.Step
 * runs frames. All probes write to one static Probe.Log, which the tests compare as a whole or by
 * kind of hook.
 */
namespace Velmora.Engine.Tests;

public sealed class LifeCycleTests : IDisposable
{
    private readonly TestHost _host = new();

    /// <summary>
    /// The log is static and outlives each test, while xUnit builds a new instance of this class
    /// for every one.
    /// </summary>
    public LifeCycleTests() => Probe.Log.Clear();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Sets the active state before the probe is added, so with active false the probe never sees
    /// its object shown.
    /// </summary>
    private static Probe Make(string name, SceneObject? parent = null, bool active = true)
    {
        var made = new SceneObject(name, parent);
        made.SetActive(active);
        return made.Add<Probe>();
    }

    [Fact]
    public void Hooks_run_children_first_and_hidden_objects_are_created_too()
    {
        Probe a = Make("A"), b = Make("B", a.Object), c = Make("C", a.Object, active: false), r = Make("R");

        Scenes.Enter(Scenes.Active, a.Object, r.Object);
        // All creating ends, for every root, before the first enabling begins. C is hidden and so
        // is created but not enabled.
        Assert.Equal("create B,create C,create A,create R,enable B,enable A,enable R", string.Join(',', Probe.Log));

        _host.Step();
        Assert.Equal("B A R", Probe.Of("start"));

        Probe.Log.Clear();
        c.Object.SetActive(true);
        Assert.Equal(["enable C"], Probe.Log);
        _host.Step();
        // C was created on entering, so showing it only enables it, at once. Its start waits for
        // the next frame and comes before any frame hook there.
        Assert.Equal(["enable C", "start C", "frame B", "frame C", "frame A", "frame R"], Probe.Log);
        Assert.True(b.Running);
    }

    [Fact]
    public void What_an_OnCreate_adds_is_created_at_once_and_enabled_with_the_rest()
    {
        Probe a = Make("A"), b = Make("B");
        a.Creating = () => Make("new", a.Object);
        // Runs before anything is enabled, so hiding A here keeps both A and the new object below
        // it from being enabled at all.
        b.Creating = () => a.Object.SetActive(false);

        Scenes.Enter(Scenes.Active, a.Object, b.Object);

        Assert.Equal(["create A", "create new", "create B", "enable B"], Probe.Log);
    }

    [Fact]
    public void Enabling_and_showing_count_together()
    {
        var probe = Make("A");
        probe.Enabled = false;
        _host.Add(probe.Object);
        _host.Step();
        Assert.Equal(["create A"], Probe.Log);

        // The probe runs only while it is enabled and its object is shown. This line makes both
        // true, the next ends it, and the last two each change one condition while the other is
        // false, so they log nothing.
        probe.Enabled = true;
        probe.Object.SetActive(false);
        probe.Enabled = false;
        probe.Object.SetActive(true);
        Assert.Equal(["create A", "enable A", "disable A"], Probe.Log);
    }

    [Fact]
    public void What_an_earlier_hook_activates_starts_before_its_own_first_hook()
    {
        var hidden = Make("hidden", active: false);
        var first = Make("first");
        first.Framing = () => hidden.Object.SetActive(true);
        Scenes.Enter(Scenes.Active, hidden.Object, first.Object);

        // In the first frame the turn of hidden is already over when first shows it, so it is only
        // enabled. In the second it starts and has its frame ahead of first. The three skipped
        // entries are two creates and one enable.
        _host.Step(2);

        Assert.Equal(["start first", "frame first", "enable hidden", "start hidden", "frame hidden", "frame first"], Probe.Log.Skip(3));
    }

    private sealed class Leader : Probe
    {
        protected override bool LeadsFrame => true;
    }

    [Fact]
    public void The_root_starts_in_its_turn_but_leads_every_frame()
    {
        var view = Make("view");
        var root = new SceneObject("root");
        root.Add<Leader>();
        // The view is entered ahead of the root, so only LeadsFrame can bring the root to the
        // front of the frame.
        Scenes.Enter(Scenes.Active, view.Object, root);

        _host.Step();

        Assert.Equal("view root", Probe.Of("start"));
        Assert.Equal("root view", Probe.Of("frame"));
    }

    [Fact]
    public void Destroying_acts_at_once_and_leaves_the_data_readable_until_the_frame_ends()
    {
        Probe a = Make("A"), b = Make("B", a.Object), c = Make("C", b.Object, active: false);
        _host.Add(a.Object);
        b.Object.Pose.LocalPosition = new(1, 2, 3);
        a.Object.Pose.LocalPosition = new(10, 0, 0);
        // Children have their frame first, so B has had its turn when A destroys it from here.
        a.Framing = () =>
        {
            b.Object.Destroy();
            Assert.False(b.Exists());
            Assert.False(c.Object.Exists());
            Assert.Empty(a.Object.Children);
            // The place is still reckoned through the parent, (10, 0, 0) + (1, 2, 3), though A no
            // longer lists B as a child.
            Assert.Equal(new(11, 2, 3), b.Pose.Position);
            Assert.Same(c, c.Object.Get<Probe>());
            // C was hidden and never enabled, so it gets no disable, but it does get its destroy
            // when the frame ends.
            Assert.Equal("B", Probe.Of("disable"));
            Assert.Equal("", Probe.Of("destroy"));
            a.Framing = null;
        };

        _host.Step();

        Assert.Equal("C B", Probe.Of("destroy"));
        Assert.Equal("B A", Probe.Of("frame")); // B had its turn first
    }

    [Fact]
    public void An_object_can_be_replaced_at_its_place_among_its_siblings()
    {
        var list = _host.Add(new SceneObject("list"));
        foreach (string name in (string[])["a", "b", "c"]) Make(name, list);

        var old = list.Find("b")!;
        // Must be read before Destroy, which takes the object out of its siblings at once.
        int place = old.SiblingIndex;
        old.Destroy();
        // A new child is added last, here at index 2, and is then moved to 1.
        Make("new", list).Object.SiblingIndex = place;

        Assert.Equal(["a", "new", "c"], list.Children.Select(child => child.Name));
        list.Find("c")!.PlaceFirst();
        Assert.Equal(["c", "a", "new"], list.Children.Select(child => child.Name));
    }

    [Fact]
    public void Moving_to_another_parent_keeps_the_local_or_the_world_pose()
    {
        SceneObject far = _host.Add(new SceneObject("far")), thing = _host.Add(new SceneObject("thing"));
        far.Pose.LocalPosition = new(100, 0, 0);
        far.Pose.LocalAngles = new(0, 90, 0);
        thing.Pose.LocalPosition = new(1, 0, 0);

        thing.SetParent(far, keepWorldPose: true);
        Assert.Equal(1, thing.Pose.Position.X, .0001f);
        thing.SetParent(null);
        // Without keepWorldPose the local values stay and now count from the world's origin.
        Assert.Equal(0, thing.Pose.Position.X, .0001f); // its local place was (0, 0, -99)
        thing.Pose.LocalPosition = new(1, 0, 0);
        thing.SetParent(far);
        // Turned by 90 degrees about y, the parent's x axis points along -z in the world, so local
        // (1, 0, 0) lands at (100, 0, -1).
        Assert.Equal(-1, thing.Pose.Position.Z, .0001f);
        // far is already the parent of thing, so this would close a ring.
        Assert.Throws<InvalidOperationException>(() => far.SetParent(thing));
    }

    [Fact]
    public void A_living_object_stops_running_under_a_template_and_runs_again_in_the_scene()
    {
        var probe = Make("A");
        _host.Add(probe.Object);
        // The new parent is in no scene, which disables the probe but does not destroy it. Back in
        // the scene it is enabled again without a second create.
        probe.Object.SetParent(new SceneObject("template"));
        Assert.False(probe.Running);

        probe.Object.SetParent(_host.Add(new SceneObject("parent")));
        Assert.Equal(["create A", "enable A", "disable A", "enable A"], Probe.Log);
    }

    [Fact]
    public void Searches_go_depth_first_and_may_leave_out_hidden_parts()
    {
        Probe a = Make("A"), b = Make("B", a.Object, active: false), c = Make("C", b.Object), d = Make("D", a.Object);
        _host.Add(a.Object);

        // C is itself active but hidden through B, so it is left out too. The search includes the
        // object it starts from.
        Assert.Equal([a, d], a.Object.GetAllBelow<Probe>());
        Assert.Equal([a, b, c, d], a.Object.GetAllBelow<Probe>(inactiveToo: true));
        Assert.Equal([a, b, c, d], Scenes.Active.All<Probe>(inactiveToo: true));
        // GetAbove also begins with the object it is called on, here B.
        Assert.Same(b, c.Object.Parent!.GetAbove<Probe>());
        Assert.Same(c.Object, a.Object.Find("B/C"));
        Assert.Null(a.Object.Find("X/C"));
    }

    [Fact]
    public void A_hook_that_throws_ends_alone()
    {
        _host.ExpectsFailures = true;
        Probe bad = Make("bad"), good = Make("good");
        // One failure for each of the five hooks. Disabling comes only with Destroy, after the
        // first frame, and its failure does not keep the destroy hook from running.
        bad.Creating = bad.Enabling = bad.Starting = bad.Framing = bad.Disabling = () => throw new InvalidOperationException("bad");
        Scenes.Enter(Scenes.Active, bad.Object, good.Object);

        _host.Step();
        bad.Object.Destroy();
        _host.Step();

        Assert.Equal(5, _host.Failures.Count);
        Assert.Equal("bad good good", Probe.Of("frame"));
        Assert.Equal("bad", Probe.Of("destroy"));
        Assert.Contains("bad", _host.Lines[0].Stack);
    }
}
