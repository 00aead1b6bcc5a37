/*
 * Checks the pixels that WorldRenderer draws: shadows, things that move, buildings that come and
 * go, cameras that jump or zoom, lamps, and light made ahead of time. All tests but the last fill
 * a TestWorld with models and read colours with TestWorld.At: the tower is red, the cart blue and
 * the ground grey. Other threads make light while frames go on, so it matters which call a test
 * uses: Draw gives the very next frame, finished or not, and Settle the picture when nothing is
 * missing any more.
 */
using System.Collections;
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public class WorldRendererTests
{
    private static readonly Vector3 ToSun = new Light().ToSun;

    [Theory]
    [InlineData(ModelUse.Standing)]
    [InlineData(ModelUse.Travelling)]
    [InlineData(ModelUse.Working)]
    public void A_tower_throws_its_shadow_away_from_the_sun(ModelUse use) => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        world.Put("tower", use);
        var drawn = world.Settle();
        var roof = TestWorld.At(drawn, 0, 0);
        // Two places equally far from the tower: against the direction of the sun lies the shadow,
        // towards it the light.
        Colour shade = TestWorld.At(drawn, -ToSun.X * 8, -ToSun.Z * 8), light = TestWorld.At(drawn, ToSun.X * 8, ToSun.Z * 8);
        Assert.True(roof is { R: > 180, G: < 80 }, $"roof {roof}");
        Assert.True(shade.G < light.G * .9f, $"shade {shade}, light {light}");
    });

    [Theory]
    [InlineData(ModelUse.Travelling)]
    [InlineData(ModelUse.Working)]
    public void What_has_rested_looks_as_it_did_at_first_and_leaves_no_trace(ModelUse use) => OffscreenGpu.Run(gpu =>
    {
        const int LongRest = 40;
        using var world = new TestWorld(gpu);
        world.Put("tower", use, x: 7);
        var cart = world.Put("cart", use);
        world.Settle();
        // The tower covers 4 to 10 and the cart is 6 wide. At -1 the cart ends at 2, close enough
        // for the two to shade each other, at -20 it is far off, and at 0 it is back where it
        // began.
        foreach (float x in (float[])[-1, -20, 0])
        {
            var rested = Enumerable.Range(0, LongRest).Select(_ => world.Draw()).ToList()[^1];
            cart.Pose.LocalPosition = new Vector3(x, 0, 0);
            var moved = world.Draw();
            Assert.NotEqual(rested.Pixels, moved.Pixels);
            var later = Enumerable.Range(0, LongRest).Select(_ => world.Draw()).ToList()[^1];
            var afresh = world.DrawAfresh();
            // The first frame after the move and one after a long rest are both held against a
            // picture made without earlier frames. A difference of 2 in 255 passes as rounding; a
            // cart or shadow left at the old place would differ by far more.
            Assert.All([moved, later], drawn => Assert.InRange(drawn.Pixels.Zip(afresh.Pixels, (a, b) => Math.Abs(a - b)).Max(), 0, 2));
        }
    });

    [Fact]
    public void What_drives_under_a_roof_is_hidden_by_it() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        Models.Add("roof", () => TestModels.Box(20, 1, 20, new Vector3(.8f, 0, 0)));
        world.Put("roof", ModelUse.Standing, y: 10);
        // The roof covers -10 to 10, so the cart at 25 is in the open. It is 6 high and the roof
        // begins at 10, so it fits below.
        var cart = world.Put("cart", ModelUse.Travelling, x: 25);
        Assert.True(TestWorld.At(world.Settle(), 25, 0) is { B: > 180, R: < 80 });
        cart.Pose.LocalPosition = Vector3.Zero;
        Assert.True(TestWorld.At(world.Settle(), 0, 0) is { R: > 180, B: < 80 });
    });

    [Fact]
    public void A_new_building_is_there_at_once_and_one_that_replaces_another_when_it_is_ready() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        // A cart has been drawn elsewhere before, so its model is known already when one is built
        // in the middle.
        world.Put("cart", ModelUse.Travelling, x: 30);
        world.Settle();
        var built = world.Put("cart", ModelUse.Standing);
        Assert.True(TestWorld.At(world.Draw(), 0, 0) is { B: > 150, R: < 80 });
        world.Settle();

        // The same object gets another model. The next frame must still show the blue cart, as the
        // tower is not ready, and the red tower follows once the picture has settled.
        built.Get<ModelView>()!.Model = "tower";
        Assert.True(TestWorld.At(world.Draw(), 0, 0) is { B: > 150, R: < 80 });
        Assert.True(TestWorld.At(world.Settle(), 0, 0) is { R: > 180, B: < 80 });
        built.Destroy();
        // Red and blue together mean grey ground, so neither of the two buildings is left.
        Assert.True(TestWorld.At(world.Settle(), 0, 0) is { R: > 100, B: > 100 });
    });

    [Fact]
    public void Bare_ground_is_no_progress_while_buildings_are_still_coming() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        Host.IsWorldCovered = true;
        world.Settle();
        var tower = world.Put("tower", ModelUse.Standing);
        for (int i = 0; i < 10; i++, Thread.Sleep(5))
        {
            // A tower that moves in each frame has to be prepared anew each time. Standing still,
            // it might be ready within the ten frames, and the progress would depend on how fast
            // the threads are.
            tower.Pose.LocalPosition += Vector3.UnitX;
            world.Draw();
            Assert.Equal(0, world.Progress);
        }
        world.Settle();
        Assert.Equal(1, world.Progress);
    });

    [Theory]
    [InlineData(ModelUse.Travelling)]
    [InlineData(ModelUse.Working)]
    public void What_flies_in_is_there_at_once_and_shaded_soon(ModelUse use) => OffscreenGpu.Run(gpu =>
    {
        // Now and then another thread has shaded it before the first picture is drawn.
        Assert.Contains(Enumerable.Range(0, 10), _ => WasShadedLater());

        // True when the first picture differs from the settled one, so that the light came after
        // the cart. One such try in ten is enough, but the cart must be there in the first frame
        // of each try that is made.
        bool WasShadedLater()
        {
            using var world = new TestWorld(gpu);
            world.Put("cart", ModelUse.Standing, x: 30);
            world.Settle();
            world.Put("cart", use);
            var first = world.Draw();
            Assert.True(TestWorld.At(first, 0, 0) is { B: > 150, R: < 80 });
            return !first.Pixels.SequenceEqual(world.Settle().Pixels);
        }
    });

    [Theory]
    [InlineData(ModelUse.Standing)]
    [InlineData(ModelUse.Travelling)]
    public void Old_and_new_never_stand_inside_each_other(ModelUse use) => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        // The mast covers -1 to 1 and the cart -3 to 3, so the place (2, 2) shows the cart while
        // it stands and bare ground when it has gone.
        Models.Add("mast", () => TestModels.Box(2, 20, 2, new Vector3(.8f, 0, 0)));
        var old = world.Put("cart", ModelUse.Standing);
        world.Settle();
        old.Destroy();
        world.Put("mast", use);
        for (bool isNew = false; !isNew; Thread.Sleep(2))
        {
            var drawn = world.Draw();
            isNew = TestWorld.At(drawn, 0, 0) is { R: > 150, B: < 80 };
            // The ground at (2, 2) must appear in the same frame as the mast. Earlier there would
            // be a frame with neither building, later one with both.
            Assert.Equal(isNew, TestWorld.At(drawn, 2, 2) is { R: > 100, B: > 80 });
        }
    });

    [Fact]
    public void What_comes_or_goes_leaves_no_trace_in_what_is_drawn_already() => OffscreenGpu.Run(gpu =>
    {
        var never = Build(static _ => { });
        var gone = Build(static world =>
        {
            var tower = world.Put("tower", ModelUse.Standing, x: 12);
            world.Settle();
            tower.Destroy();
        });
        Assert.InRange(never.Pixels.Zip(gone.Pixels, static (a, b) => Math.Abs(a - b)).Max(), 0, 2);

        // Each call has a world of its own and lets it settle before anything happens. The tower's
        // shadow and light thus fall on a finished picture, and have to be taken out of it again.
        Picture Build(Action<TestWorld> happen)
        {
            using var world = new TestWorld(gpu);
            world.Put("cart", ModelUse.Standing, x: -12);
            world.Settle();
            happen(world);
            return world.Settle();
        }
    });

    [Fact]
    public void A_place_stays_where_it_is_when_the_window_changes_or_the_camera_zooms() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        world.Put("tower", ModelUse.Standing, x: 10);
        world.Settle();
        // The window gets narrower but not lower, so a unit is still two pixels and the tower is
        // still found at 10.
        world.Resize(90, 160);
        Assert.True(TestWorld.At(world.Settle(), 10, 0) is { R: > 180, G: < 80 });
        // Half the Size makes a unit four pixels, while At goes on counting two. The tower at 10
        // is now found at 20, and At(10) shows the ground at 5. Both must be so in the first frame
        // as well as in the settled one.
        world.Camera.Size = 20;
        foreach (var picture in (Picture[])[world.Draw(), world.Settle()])
        {
            Assert.True(TestWorld.At(picture, 20, 0) is { R: > 180, G: < 80 });
            Assert.True(TestWorld.At(picture, 10, 0) is { G: > 80 });
        }
    });

    [Fact]
    public void A_tall_window_that_is_maximised_shows_all_of_the_place_at_once() => OffscreenGpu.Run(gpu =>
    {
        const int FramesAtRest = 30;
        using var world = new TestWorld(gpu);
        world.Put("tower", ModelUse.Standing, x: 60);
        world.Resize(90, 160);
        // 90 pixels show 22.5 units to each side, so the tower at 60 is out of view. These frames
        // at rest leave time to prepare what a wider window would show: 284 pixels reach 71 units,
        // and the tower must be there in the first frame.
        for (int i = 0; i < FramesAtRest; i++) world.Settle();
        world.Resize(284, 160);
        Assert.True(TestWorld.At(world.Draw(), 60, 0) is { R: > 130, G: < 110 });
    });

    [Fact]
    public void A_camera_that_jumps_shows_at_once_what_stands_where_it_lands() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        // The view ends at 40, so the tower has not been seen before the jump; after it, the tower
        // is in the middle.
        world.Put("tower", ModelUse.Standing, x: 140);
        world.Settle();
        world.Camera.Pose.LocalPosition += 140 * Vector3.UnitX;
        // The limits are wider than for a settled picture, 130 in place of 180 for red, as a first
        // sight may still be rough.
        Assert.True(TestWorld.At(world.Draw(), 0, 0) is { R: > 130, G: < 110 });
    });

    [Theory]
    [InlineData(40, false)]
    [InlineData(30, false)]
    [InlineData(30, true)]
    public void What_a_camera_is_led_to_is_as_good_as_it_gets_when_it_arrives(float size, bool isTimed) => OffscreenGpu.Run(gpu =>
    {
        const int FramesOnTheWay = 300;
        using var world = new TestWorld(gpu);
        world.Put("tower", ModelUse.Standing, x: 400);
        world.Settle();
        // The goal lies far beyond the edge of the view at 40. The camera stays where it is during
        // the frames on the way and is only told where it will go.
        var goal = world.Camera.Pose.Position + 400 * Vector3.UnitX;
        var way = world.Camera.Run(Lead());
        for (int i = 0; i < FramesOnTheWay; i++, Thread.Sleep(2)) world.Draw();
        // The leading ends here, and the camera is put at the goal in one step.
        world.Camera.Stop(way);
        (world.Camera.Pose.LocalPosition, world.Camera.Size) = (goal, size);
        // Arguments are evaluated from left to right, so Draw gives the first picture at the goal.
        // If it equals the settled one, nothing was left to improve.
        Assert.Equal(world.Draw().Pixels, world.Settle().Pixels);

        // Names the goal again in each frame, as a coroutine of the camera. The first step just
        // yields; the second calls HeadFor with the time of 299 frames, and each later one with a
        // frame less. Without a time it passes 0.
        IEnumerator Lead()
        {
            for (int left = FramesOnTheWay; ; world.Camera.HeadFor(goal, size, isTimed ? --left * Clock.RealDelta : 0)) yield return null;
        }
    });

    [Fact]
    public void A_picture_that_was_put_together_piece_by_piece_shows_no_seams() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        world.Resize(900, 700);
        for (int x = -200; x <= 200; x += 40) world.Put("tower", ModelUse.Standing, x);
        world.Settle();
        // One size is smaller and one larger than the 40 that the picture was first made for, so
        // it has to be renewed in both directions.
        foreach (float size in (float[])[30, 50])
        {
            world.Camera.Size = size;
            // Nothing is allowed for rounding here, so a seam one pixel wide would fail.
            Assert.Equal(world.Settle().Pixels, world.DrawAfresh().Pixels);
        }
    });

    [Fact]
    public void The_light_of_a_new_place_gets_better_everywhere_at_once() => OffscreenGpu.Run(gpu =>
    {
        // The squares around the towers reach 20 to each side, and the towers are 60 apart, so no
        // square takes in the light of the next one.
        const int BetweenTowers = 60, Around = 20;
        using var world = new TestWorld(gpu);
        world.Resize(600, 160);
        int[] towers = [-BetweenTowers, 0, BetweenTowers];
        foreach (int x in towers) world.Put("tower", ModelUse.Standing, x);
        // The picture settles 1000 units away first. The towers are then a place not seen before
        // when the camera comes back, and the loop sees their light from its first stage on.
        world.Camera.Pose.LocalPosition += 1000 * Vector3.UnitX;
        world.Settle();
        world.Camera.Pose.LocalPosition -= 1000 * Vector3.UnitX;
        for (int frame = 0; frame < 500; frame++, Thread.Sleep(2))
        {
            var picture = world.Draw();
            int[] brightness = [.. towers.Select(tower => Brightness(picture, tower))];
            // In each frame the three sums may differ by a 500th at most. A tower whose light got
            // better a frame before the others would stand out.
            Assert.InRange(brightness.Max() - brightness.Min(), 0, brightness.Max() / 500);
        }

        // Adds up the green of 1600 places around a tower. The tower itself has no green in its
        // colour, so the sum tells of the light and shadow on the ground.
        static int Brightness(Picture picture, int tower) =>
            (from x in Enumerable.Range(tower - Around, 2 * Around)
             from z in Enumerable.Range(-Around, 2 * Around)
             select (int)TestWorld.At(picture, x, z).G).Sum();
    });

    [Fact]
    public void What_reaches_far_out_of_its_block_is_never_cut_off_at_its_edge() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        Models.Add("beam", () => TestModels.Box(100, 6, 6, new Vector3(.8f, 0, 0)));
        world.Put("beam", ModelUse.Standing, x: 240);
        world.Settle();
        // The beam covers 190 to 290 and the view now 278 to 358, so just its end is in the
        // picture while its middle, at 240, is far outside. At(-34) is the place 284, on that end.
        world.Camera.Pose.LocalPosition += 318 * Vector3.UnitX;
        Assert.True(TestWorld.At(world.Draw(), -34, 0) is { R: > 130, G: < 110 });
    });

    [Fact]
    public void The_last_place_stays_with_what_moves_in_it_until_the_new_one_is_known() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        world.Put("cart", ModelUse.Travelling);
        world.Settle();
        world.Put("tower", ModelUse.Standing, y: 1000);
        world.Camera.Enabled = false;
        // This camera sees down to a height of 900, so the cart on the ground is out of its reach.
        // Blue in its picture can only be the last place, still shown.
        var next = world.AddCamera(height: 1100);
        // Each frame shows the blue cart of the old place or the red tower of the new one. Grey
        // ground without the cart, or an empty picture, would fail.
        for (int frame = 0; frame < 12; frame++)
            Assert.True(TestWorld.At(world.Draw(from: next), 0, 0) is { B: > 150, R: < 80 } or { R: > 150, B: < 80, G: < 80 });
    });

    /// <summary>The interface of the other place has gone already, and what turns there has new light in every frame.</summary>
    [Fact]
    public void A_place_that_nobody_has_looked_at_for_long_is_there_again_at_once() => OffscreenGpu.Run(gpu =>
    {
        const int Away = 62, Large = 1200, Above = 1000;
        using var world = new TestWorld(gpu);
        world.Put("tower", ModelUse.Standing, y: Above);
        var car = world.Put("cart", ModelUse.Travelling, x: 20, y: Above);
        world.Camera.Pose.LocalPosition += Above * Vector3.UnitY;
        world.Settle();
        var town = world.AddCamera(height: 100);
        // The 62 seconds pass on the clock of the host, in steps of Clock.LongestFrame, so the
        // test need not wait for them.
        for (double seconds = 0; seconds < Away; seconds += Clock.LongestFrame) world.Draw(from: town, seconds: Clock.LongestFrame);
        // The window grows while the other camera is in use, so the first place comes back in a
        // size in which it has not been drawn yet.
        world.Resize(Large, Large);
        world.Draw(from: town);
        for (int i = 1; i <= 5; i++)
        {
            car.Pose.LocalAngles = new(0, 25 * i, 0);
            var seen = world.Draw();
            Assert.True(TestWorld.At(seen, 0, 0) is { R: > 150, B: < 80, G: < 80 }, $"{TestWorld.At(seen, 0, 0)} in frame {i}");
            // At 1200 pixels a unit is 15 pixels, while At counts two. The cart at 20 is 300
            // pixels from the middle, which is 150 for At.
            Assert.True(TestWorld.At(seen, 150, 0) is { B: > 120, R: < 80 }, $"{TestWorld.At(seen, 150, 0)} in frame {i}");
        }
    });

    [Fact]
    public void The_town_is_as_sharp_as_before_however_long_the_player_was_elsewhere() => OffscreenGpu.Run(gpu =>
    {
        const int Away = 62, Small = 160, Large = 1600;
        using var world = new TestWorld(gpu);
        world.Put("tower", ModelUse.Standing);
        world.Put("cart", ModelUse.Standing, y: 1000);
        world.Resize(Large, Large);
        var before = world.Settle();
        var next = world.AddCamera(height: 1100);
        // The window is small for the whole time away. What was made for 1600 by 1600 must outlast
        // a time in which far less room is needed.
        world.Resize(Small, Small);
        for (double seconds = 0; seconds < Away; seconds += Clock.LongestFrame) world.Draw(from: next, seconds: Clock.LongestFrame);
        world.Resize(Large, Large);
        // This is the first frame back, and it must equal the settled picture to the last bit; a
        // rough version that gets sharper later would fail.
        Assert.Equal(before.Pixels, world.Draw().Pixels);
    });

    [Fact]
    public void A_second_camera_draws_its_own_scene_over_what_the_first_one_sees() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        world.Put("tower", ModelUse.Standing, x: 20);
        world.Put("cart", ModelUse.Working, y: 1000);
        var over = world.AddCamera(height: 1100);
        // Both cameras draw into one target, which is cleared once, before the first. The second
        // sees nothing at 20, so the tower must show through there, while its cart covers the
        // middle.
        var drawn = world.Settle(over);
        Assert.True(TestWorld.At(drawn, 20, 0) is { R: > 180, B: < 80 }, "the first scene");
        Assert.True(TestWorld.At(drawn, 0, 0) is { R: < 80, B: > 180 }, "the second scene");
    });

    [Fact]
    public void A_stage_that_was_lit_ahead_is_as_good_at_first_sight_as_it_gets() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        world.Put("tower", ModelUse.Standing, y: 1000);
        var over = world.AddCamera(height: 1100);
        over.Object.Add(new ViewAhead { Camera = over, IsOver = true });
        world.Settle();
        // The frames drawn in here leave out the second camera, so the Draw below is the first to
        // show its stage.
        world.LightAhead();
        Assert.Equal(world.Draw(over).Pixels, world.Settle(over).Pixels);
    });

    [Fact]
    public void A_small_part_that_turns_shows_each_pose_and_finds_its_old_one_again() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        var part = world.Put("cart", ModelUse.Working);
        var upright = world.Settle();
        part.Pose.LocalAngles = new(0, 40, 50);
        var turned = world.Settle();
        part.Pose.LocalAngles = default;
        Assert.NotEqual(upright.Pixels, turned.Pixels);
        // The upright picture must come back exactly, so light that was made for the turned pose
        // may not be used for this one.
        Assert.Equal(upright.Pixels, world.Settle().Pixels);
    });

    [Fact]
    public void What_stands_beside_the_view_is_seen_exactly_while_it_leans_into_it() => OffscreenGpu.Run(gpu =>
    {
        using var world = new TestWorld(gpu);
        // The tower covers 42 to 48 and the view ends at 40. It turns around its foot, so when it
        // lies on its side it reaches from 45 to 25, across the place 35 that IsTower reads.
        var tower = world.Put("tower", ModelUse.Working, x: 45, y: 4);
        Assert.False(IsTower(world.Settle()));
        tower.Pose.LocalAngles = new(0, 0, 90);
        Assert.True(IsTower(world.Settle()));
        tower.Pose.LocalAngles = default;
        Assert.False(IsTower(world.Settle()));

        static bool IsTower(Picture picture) => TestWorld.At(picture, 35, 0) is { R: > 150, G: < 80 };
    });

    /// <summary>Lamps, shadows and the ground's light have numbers written into their shaders.</summary>
    [Theory]
    [InlineData("en-US")]
    [InlineData("fr-FR")]
    public void A_lamp_lights_what_it_reaches_and_nothing_else(string culture) => OffscreenGpu.Run(gpu =>
    {
        // French writes .5 as 0,5, which would spoil a shader. The culture is set before the world
        // is made, so that it holds for whatever shaders are written from here on.
        System.Globalization.CultureInfo.CurrentCulture = new(culture);
        using var world = new TestWorld(gpu);
        world.Put("cart", ModelUse.Travelling, x: 6);
        var dark = world.Settle();
        var lamp = world.Put("", ModelUse.Standing, y: 14).Add(new Lamp { Range = 20, Colour = "FF8040" });
        var lit = world.Settle();
        lamp.Intensity = 0;
        var off = world.Settle();

        Assert.True(TestWorld.At(lit, 0, 0).R > TestWorld.At(dark, 0, 0).R + 10, $"ground {TestWorld.At(dark, 0, 0)}, lit {TestWorld.At(lit, 0, 0)}");
        // The lamp is FF in red but just 40 in blue, so the blue cart need only get brighter at
        // all, while the red of the ground has to rise by more than 10.
        Assert.True(TestWorld.At(lit, 6, 0).B > TestWorld.At(dark, 6, 0).B, $"cart {TestWorld.At(dark, 6, 0)}, lit {TestWorld.At(lit, 6, 0)}");
        // From a height of 14 a range of 20 reaches about 14.3 along the ground, as 20² - 14² =
        // 204. The place at 22 is beyond that and must keep its colour exactly.
        Assert.Equal(TestWorld.At(dark, 22, 0), TestWorld.At(lit, 22, 0));
        Assert.Equal(dark.Pixels, off.Pixels);
    });

    [Fact]
    public void A_model_can_be_a_picture_on_clear_ground() => OffscreenGpu.Run(gpu =>
    {
        using var world = new WorldRenderer(gpu);
        Models.Add("tower", () => TestModels.Box(6, 20, 6, new Vector3(.8f, 0, 0)));
        var (wanted, picture) = (new ModelPicture("tower") { Width = 32, Height = 64 }, (Picture?)null);
        // Draw returns null until the picture is ready, so it is asked again, with a pause for the
        // threads that work on it.
        for (int i = 0; i < 2000 && picture is null; i++, Thread.Sleep(2)) picture = world.Draw(wanted)?.Unpack();
        // An alpha of 0 in the corner shows that neither ground nor background was drawn; the
        // tower in the middle is opaque.
        Assert.Equal((32, 64, 0), (picture!.Width, picture.Height, picture[0, 0].A));
        Assert.True(picture[16, 32] is { R: > 120, G: < 80, A: 255 }, $"middle {picture[16, 32]}");
    });
}
