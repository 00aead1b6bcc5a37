using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Whatever a player builds: its site and the finished thing stand in the same place, and one of them is shown.</summary>
internal static class Landmarks
{
    public const string Site = "site", Built = "built";

    /// <summary>A site takes no taps from what is seen behind it.</summary>
    private const float SiteHeight = 3;

    /// <param name="view">By which the game knows it, and a tap tells it from others of its layer.</param>
    public static Gardener Landmark(this Gardener plot, string name, float east, float north, Vector2 room, int layer, float height,
        Action<Gardener> built, bool stands = false, Action<Gardener>? site = null, Component? view = null)
    {
        var landmark = plot.Part(name, east, north, room).Tappable(layer, SiteHeight);
        if (view is not null) landmark.Home(place => place.Add(view));
        (site ?? MarkedOut)(landmark.Part(Site, shown: !stands));
        built(landmark.Part(Built, shown: stands).Home(thing => thing.Add(new TapHeight { Shown = height, Hidden = SiteHeight })));
        return plot;
    }

    /// <summary>The foot of a machine on the ground, and what its builders need.</summary>
    private static void MarkedOut(Gardener site) => site.Put("place/builders_site", 0, 0);
}
