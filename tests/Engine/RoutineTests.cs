/*
 * Checks that a row of Wait.Seconds loses no time to frame boundaries, by running a routine on a
 * Host driven at 30 frames a second.
 */
using System.Collections;

namespace Velmora.Engine.Tests;

public class RoutineTests
{
    private sealed class Walker : Component
    {
        public int EndedInFrame { get; private set; }

        public IEnumerator TenShortWaits()
        {
            for (int i = 0; i < 10; i++) yield return Wait.Seconds(.05);
            EndedInFrame = (int)Clock.Frame;
        }
    }

    [Fact]
    public void Timed_waits_in_a_row_count_from_the_moment_the_last_was_due()
    {
        Host.ResetStatics();
        Host.Start(new HostOptions());
        var walker = new Walker();
        var root = new SceneObject("root");
        root.Add(walker);
        Scenes.Enter(Scenes.Active, root);

        walker.Run(walker.TenShortWaits());
        for (int i = 0; i < 30; i++) Host.Frame(1 / 30d);

        // 10 * .05 s is .5 s, or 15 frames. Counted from the frame that resumed it, each wait
        // would take two frames, 20 in all.
        Assert.Equal(15, walker.EndedInFrame);
    }
}
