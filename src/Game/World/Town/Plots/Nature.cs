namespace Velmora.Game;

/// <summary>Plots that nobody builds on.</summary>
internal static class Nature
{
    public static void Wood(Gardener plot) => plot
        .Scatter("place/pine place/tree place/pine place/birch place/tree.light", (int)(plot.Size.X * plot.Size.Y / 95), 3.2f, 4, 1.25f)
        .Scatter("place/bush place/rock place/flowers place/tuft", 16, 2, 3);

    /// <summary>A pond with ducks, reeds and a boat.</summary>
    public static void Pond(Gardener plot)
    {
        var reach = plot.Reach(9);
        var water = new Patch(-reach.X, -reach.Y, reach.X - 4, reach.Y);
        plot.Pave("ground/water", water.Middle.X, 0, water.Size.X, water.Size.Y).KeepFree(water)
            .Put("place/boat", -4, reach.Y - 6, 60).Put("place/duck", -8, -3, 200).Put("place/duck", -5, -5, 220).Put("place/duck", -10, -6, 190)
            .Put("place/reeds", -reach.X + 2, -reach.Y + 3).Put("place/reeds", -reach.X + 4, -reach.Y + 2, 90).Put("place/reeds", reach.X - 6, reach.Y - 2, 40)
            .Put("place/rock", reach.X - 5, -reach.Y + 2, 30).Put("place/bench", reach.X, 2, 90).Put("people/visitor.2", reach.X + 3, -4, -80)
            .Scatter("place/tree place/birch place/tree.light place/pine", 12, 3.2f, 4, 1.2f).Scatter("place/bush place/flowers place/tuft", 16, 2, 2);
    }

    /// <summary>Lawn, trees and benches along a way.</summary>
    public static void Green(Gardener plot)
    {
        var reach = plot.Reach(4);
        plot.Pave("ground/path", 0, 0, plot.Size.X - 3, 6).Pave("ground/path", 0, 0, 6, plot.Size.Y - 3).KeepFree(new(-reach.X, -2, reach.X, 2)).KeepFree(new(-2, -reach.Y, 2, reach.Y))
            .Put("place/bench", 8, 6, 90).Put("place/bench", -8, 6, 90).Put("place/lamp", 5, 5).Put("place/lamp", -5, -5).Put("place/picnic", 14, -12, 20, 1, 4)
            .Scatter("place/blossom place/tree place/birch place/tree.light", 12, 3.5f, 5, 1.2f).Scatter("place/flowers place/bush place/tuft place/flowers", 16, 2, 2);
    }

    /// <summary>A small garden between workshops.</summary>
    public static void Corner(Gardener plot) => plot
        .Put("place/bench", 0, 0, 0).Put("place/lamp", plot.Size.X / 2 - 2, plot.Size.Y / 2 - 2)
        .Scatter("place/tree place/tree.light place/pine", (int)(plot.Size.X * plot.Size.Y / 110), 3.5f, 3, 1.1f).Scatter("place/flowers place/bush place/tuft place/flowers", 12, 1.7f, 2);
}
