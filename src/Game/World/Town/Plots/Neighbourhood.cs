namespace Velmora.Game;

/// <summary>Where people live, shop, learn and play.</summary>
internal static class Neighbourhood
{
    private static readonly string[] Colours = ["", ".blue", ".gold", ".teal"];

    /// <summary>Houses with a garden each, their doors to the east.</summary>
    public static void Cottages(Gardener plot)
    {
        var reach = plot.Reach(2);
        const float Garden = 18;
        int rows = Math.Max(1, (int)(plot.Size.X / 27)), along = Math.Max(1, (int)(plot.Size.Y / Garden));
        float step = plot.Size.X / rows, every = plot.Size.Y / along;
        for (int row = 0; row < rows; row++)
            for (int i = 0; i < along; i++)
            {
                float east = -plot.Size.X / 2 + step * row + 9.5f, north = -plot.Size.Y / 2 + every * (i + .5f);
                plot.Put("home/cottage" + Colours[(row * 2 + i) % 4], east, north, 0, 1, 8.5f)
                    .Pave("ground/path", east + 9, north - 2.5f, 8, 2.6f).Put("place/post_box", east + 12.5f, north + .5f)
                    .Line("place/fence", new(east - 6, north + every / 2 - .5f), new(east + 11, north + every / 2 - .5f), 9, 90, .9f)
                    .Put(i % 2 > 0 ? "farm/fruit_tree" : "place/blossom", east + 9, north + 5.5f, i * 70, .9f, 3);
            }
        Yards(plot, reach.X);
    }

    /// <summary>Narrow houses wall to wall, with a row of trees before them.</summary>
    public static void Terraces(Gardener plot)
    {
        const float House = 11.2f;
        int rows = Math.Max(1, (int)(plot.Size.X / 28)), along = (int)((plot.Size.Y - 4) / House);
        float step = plot.Size.X / rows;
        for (int row = 0; row < rows; row++)
        {
            float east = -plot.Size.X / 2 + step * row + 8.5f;
            for (int i = 0; i < along; i++)
                plot.Put("home/terrace" + Colours[(row + i * 3) % 4], east, (i - (along - 1) / 2f) * House, 0, 1, 7).Put("place/planter", east + 7.4f, (i - (along - 1) / 2f) * House + 2.5f, 0, .8f, 1.5f);
            plot.Line(row % 2 > 0 ? "place/tree.light" : "place/birch", new(east + 13, -plot.Size.Y / 2 + 6), new(east + 13, plot.Size.Y / 2 - 6), 13, 30, 1, 3);
        }
        Yards(plot, plot.Reach(2).X);
    }

    /// <summary>Shops around a place with tables and stalls.</summary>
    public static void Shops(Gardener plot)
    {
        var reach = plot.Reach(10);
        for (int i = 0; i < 3; i++) plot.Put("home/shop" + Colours[i], -reach.X, (i - 1) * 17, 0, 1, 9);
        plot.Put("home/shop" + Colours[3], 1, -reach.Y, 0, 1, 9)
            .Put("place/table", -2, 4, 0, 1, 4).Put("place/table", 3, 12, 30, 1, 4).Put("place/table", 9, 3, 60, 1, 4)
            .Put("place/stall", 16, 14, 0, 1, 6).Put("place/planter", 6, -5).Put("place/planter", 12, -5).Put("place/bicycle", -4, 18, 80).Put("place/bin", 16, 4)
            .Put("people/visitor.1", 1, 7.5f, 90).Put("people/visitor.6", 12, 8, 200).Put("people/visitor.3", 6, -1, 30).Put("people/visitor.8", 17, 8, -20).Put("place/balloons", 19, 6)
            .Put("place/lamp", 20, -18).Put("place/lamp", 20, 20).Put("place/tree", 18, -10, 0, 1, 3).Put("place/tree.light", 9, 19, 0, 1, 3)
            .Scatter("place/flowers", 4, 2, 3);
    }

    /// <summary>The market: stalls in rows around a fountain.</summary>
    public static void Market(Gardener plot)
    {
        var reach = plot.Reach(8);
        plot.Put("place/fountain", 0, 0, 0, 1.15f, 11);
        foreach (int side in (int[])[-1, 1])
            for (int i = -1; i <= 1; i++)
                plot.Put("place/stall", side * reach.X * .72f, i * 14, 0, 1, 6).Put("produce/box", side * reach.X * .72f + 5.5f, i * 14 - 3, i * 13).Put("place/keg" + (i > 0 ? ".gold" : ""), side * reach.X * .72f + 5, i * 14 + 3);
        plot.Put("place/bench", 9, 9, 45).Put("place/bench", -9, 9, -45).Put("place/bench", 9, -9, 135).Put("place/balloons", 4, 13).Put("park/gate", 0, reach.Y, 0, 1, 8)
            .Put("place/lamp", reach.X + 4, reach.Y + 4).Put("place/lamp", -reach.X - 4, -reach.Y - 4).Put("place/lamp", reach.X + 4, -reach.Y - 4).Put("place/lamp", -reach.X - 4, reach.Y + 4);
        for (int i = 0; i < 9; i++) plot.Scatter($"people/visitor.{i}", 1, 2, 8);
        plot.Scatter("place/planter place/flowers", 8, 2.5f, 4).Scatter("place/tree place/blossom", 5, 4, 5);
    }

    /// <summary>School, football goal and playground.</summary>
    public static void School(Gardener plot) => plot
        .Put("home/school", -12, 0, 0, 1.1f, 17).Put("place/slide", 13, -14, 0, 1, 5).Put("place/swing", 13, 12, 0, 1, 6).Put("place/sand_pit", 13, 0, 0, 1, 6)
        .Put("people/visitor.2", 8, 6, 40, .8f).Put("people/visitor.7", 16, 5, 200, .8f).Put("people/visitor.0", 9, -9, 90, .8f).Put("people/visitor.5", 4, 1, 90, .8f)
        .Put("place/bicycle", 1, -20, 0).Put("place/bicycle", 1, -17, 0).Put("place/banner", 3, 20).Put("place/banner", 3, -23)
        .Scatter("place/tree place/tree.light place/blossom", 8, 3.5f, 4, 1.15f).Scatter("place/flowers place/tuft", 12, 2, 2);

    public static void Playground(Gardener plot) => plot
        .Pave("ground/tiles", 4, 0, 34, 30).Put("place/slide", -4, -6, 0, 1.2f, 5).Put("place/swing", 8, 8, 0, 1.2f, 6).Put("place/sand_pit", 10, -7, 0, 1.2f, 6).Put("place/picnic", -14, 14, 20, 1.1f, 4)
        .Put("place/bench", -7, 8, 90).Put("people/visitor.3", -7, 4, 90).Put("people/visitor.7", 3, -1, 10, .8f).Put("people/visitor.9", 13, 1, 250, .8f).Put("place/balloons", -10, 1)
        .Scatter("place/tree place/birch place/tree.light place/blossom", 11, 3.5f, 4, 1.2f).Scatter("place/flowers place/tuft place/bush", 14, 2, 2);

    /// <summary>The open-air bath.</summary>
    public static void Bath(Gardener plot)
    {
        plot.Pave("ground/plaza", -2, 0, 40, 34).Pave("ground/water", -4, -2, 24, 20).KeepFree(new(-18, -14, 10, 10));
        for (int i = 0; i < 4; i++) plot.Put("place/lounger", 13, -10 + i * 6, 90, 1, 2);
        plot.Put("place/table", 6, 13, 0, 1, 4).Put("place/table", -6, 13, 30, 1, 4).Put("people/visitor.3", 10, 3, 260).Put("people/visitor.7", -9, 11, 180, .8f).Put("place/stall", -17, 13, 0, 1, 6)
            .Scatter("place/tree place/blossom place/birch place/tree.light", 9, 3.5f, 4, 1.2f).Scatter("place/flowers place/bush place/tuft", 12, 2, 2);
    }

    /// <summary>Two goals and somebody who watches.</summary>
    public static void Pitch(Gardener plot) => plot
        .Pave("ground/grass", 0, 0, 42, 28, 90).KeepFree(new(-21, -14, 21, 14)).Put("place/goal", 19, 0, -90, 1.3f).Put("place/goal", -19, 0, 90, 1.3f).Put("people/visitor.0", 6, 3, 90).Put("people/visitor.3", -5, -4, 270)
        .Put("people/visitor.7", 11, -6, 290).Put("people/visitor.4", -12, 5, 80).Put("place/bench", 0, 17, 0).Put("place/banner", 20, 17).Put("place/banner", -20, 17)
        .Scatter("place/tree place/birch place/tree.light", 9, 3.5f, 3, 1.2f).Scatter("place/flowers place/tuft", 10, 2, 2);

    /// <summary>Where the train waits.</summary>
    public static void Station(Gardener plot)
    {
        for (float east = -plot.Size.X / 2; east < plot.Size.X / 2; east += 33.3f) plot.Put("park/rails", east, 0, 90, 1, 0);
        plot.KeepFree(new(-plot.Size.X / 2, -5, plot.Size.X / 2, 5)).Put("park/engine", 34, 0, 90, 1, 0, .9f);
        string[] coaches = ["park/coach", "park/coach.teal", "park/coach.violet"];
        for (int i = 0; i < 5; i++) plot.Put(coaches[i % 3], 21.5f - i * 11.4f, 0, 90, 1, 0, .9f);
        plot.Put("park/station", 0, -12, 90, 1, 16).Put("people/visitor.2", 8, -6, 0).Put("people/visitor.8", -6, -6, 20).Put("people/visitor.5", 16, -6.5f, 0)
            .Scatter("place/tree place/birch place/tree.light place/pine", 14, 3.5f, 3, 1.2f).Scatter("place/flowers place/tuft place/bush", 16, 2, 2);
    }

    /// <summary>What lies around between houses.</summary>
    private static void Yards(Gardener plot, float east) => plot
        .Put("people/visitor.5", east - 4, 3, 100).Put("people/visitor.8", east - 6, -11, 10).Put("place/bicycle", east - 3, -6, 20).Put("place/lamp", east - 1, plot.Size.Y / 2 - 3).Put("place/lamp", east - 1, -plot.Size.Y / 2 + 3)
        .Scatter("place/flowers place/bush place/tuft place/flowers", 18, 1.6f, 2);
}
