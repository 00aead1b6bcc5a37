/*
 * Checks that StaticState.WithoutReset reports a class whose static state changes without a reset
 * registered at Host, and passes over one that registers a reset and one that holds only an array
 * of names. The three nested classes are its specimens.
 */
namespace Velmora.Engine.Tests;

public class StaticStateTests
{
    private static class Careful
    {
        private static int _visits;

        static Careful() => Host.AddReset(nameof(Careful), () => _visits = 0);

        public static int Visit() => ++_visits;
    }

    private static class Forgetful
    {
        private static readonly List<int> Visits = [];

        public static void Visit() => Visits.Add(1);
    }

    private static class Constant
    {
        public static readonly string[] Names = ["a", "b"];
    }

    [Fact]
    public void A_class_that_keeps_state_without_a_reset_is_found()
    {
        using var host = new TestHost();
        // The first use of Careful runs its static constructor, which is what registers the reset.
        Careful.Visit();
        Forgetful.Visit();
        Assert.Equal(2, Constant.Names.Length);

        var found = StaticState.WithoutReset(typeof(StaticStateTests).Assembly);

        Assert.Contains(nameof(Forgetful), found);
        Assert.DoesNotContain(nameof(Careful), found);
        Assert.DoesNotContain(nameof(Constant), found);
        host.Restart();
        // 1 and not 2, because the restart ran the reset and set _visits back to 0.
        Assert.Equal(1, Careful.Visit());
    }
}
