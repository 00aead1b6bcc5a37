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

    /// <summary>Open country: woods here, a clearing there.</summary>
    public static void Country(Gardener plot) => plot
        .Scatter("place/pine place/tree place/pine place/birch place/tree.light place/pine", (int)(plot.Size.X * plot.Size.Y / 230), 4, 4, 1.35f)
        .Scatter("place/bush place/rock place/flowers place/tuft place/bush", (int)(plot.Size.X * plot.Size.Y / 420), 3, 3, 1.2f);

    /// <summary>A bank of the river with whoever likes it there.</summary>
    public static void Bank(Gardener plot)
    {
        var reach = plot.Reach(0);
        const float Half = 9;
        plot.KeepFree(new(-reach.X, -Half - 2, reach.X, Half + 2)).Put("place/boat", -reach.X * .4f, 3, 95, up: -.2f).Put("place/duck", 5, -3, 80).Put("place/duck", 8, -5, 100).Put("place/duck", 2, -5, 60)
            .Put("place/reeds", -8, -Half, 0).Put("place/reeds", -5, -Half + 1, 60).Put("place/reeds", 14, Half - 1, 30).Put("place/reeds", reach.X - 6, -Half, 80).Put("place/rock", 10, Half - 1, 10).Put("place/rock", -14, Half, 70)
            .Put("place/bench", 2, Half + 4, 0).Put("people/visitor.6", 6, Half + 4, 180)
            .Scatter("place/birch place/tree place/tree.light place/pine", 12, 3.5f, 3, 1.25f).Scatter("place/flowers place/bush place/tuft", 14, 2, 2);
    }

    /// <summary>Tents around a fire.</summary>
    public static void Camp(Gardener plot) => plot
        .Put("place/camp_fire", 0, 0, 0, 1.2f, 4).Put("place/tent", -10, -4, 20, 1.3f, 6).Put("place/tent.red", -2, -12, 70, 1.3f, 6).Put("place/tent.blue", 10, -7, 110, 1.2f, 6)
        .Put("people/visitor.3", 4, 3, 220).Put("people/visitor.1", -4, 4, 140).Put("people/visitor.9", 5, -3, 270).Put("place/picnic", 8, 9, 30, 1, 4).Put("place/bicycle", -12, 8, 50)
        .Scatter("place/pine place/birch place/tree place/pine", 24, 3.4f, 3, 1.3f).Scatter("place/flowers place/rock place/tuft place/bush", 16, 2, 2);
}
