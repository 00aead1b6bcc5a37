using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Builds a manager with a place of their own in the town, where they stand as long as they are hired.</summary>
internal static class HiredManager
{
    /// <summary>Degrees to the camera.</summary>
    private const float Yaw = 45;

    private const float OverHead = 10, GiftHeight = 2;

    private static readonly Vector2 Room = new(4, 4);

    /// <summary>Those who give rewards: the layer on which taps find them, and what they give.</summary>
    private static readonly (string Id, int Layer, string Person, string Gift)[] Givers =
    [
        ("hard.manager", TapLayer.HardManager, "people/astronaut", "currency/hard"),
        ("card.trees.manager", TapLayer.TreeManager, "people/pilot.woman", "reward/tree"),
        ("card.workshop.manager", TapLayer.WorkshopManager, "people/astronaut.orange", "menu/managers"),
        ("module.manager", TapLayer.ModuleManager, "people/banker", "reward/module"),
        ("card.sales.manager", TapLayer.SalesManager, "people/pilot", "menu/managers"),
    ];

    public static ManagerView Build(SceneObject place, string person) =>
        place.Add(new ManagerView { _manager_obj = Manager.Build(place, person, default, Yaw) });

    /// <summary>One whose reward can be fetched with a tap, on them or on the gift over their head.</summary>
    public static Gardener Giver(this Gardener plot, string id, float east, float north)
    {
        var (_, layer, person, gift) = Array.Find(Givers, giver => giver.Id == id);
        plot.Part(id, east, north, Room).Home(place =>
        {
            var manager = Build(place, person)._manager_obj.Object;
            new Gardener(manager, Room).Tappable(layer, OverHead + GiftHeight);
            var over = new SceneObject("gift", manager);
            over.Pose.LocalPosition = new(0, OverHead, 0);
            ManagerModelEffect.Build(over, gift);
        });
        return plot;
    }
}
