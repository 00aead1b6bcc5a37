using System.Numerics;

namespace Velmora.Art;

/// <summary>All models of the game.</summary>
public static class ModelSheet
{
    /// <summary>Where each moving part sits on its whole, in world units, by the part's name.</summary>
    public static IReadOnlyDictionary<string, Vector3> Seats => Catalogue.Seats;

    public static void Register()
    {
        Plants.Register();
        Props.Register();
        Ground.Register();
        Bushes.Register();
        Produce.Register();
        Machines.Register();
        Stores.Register();
        Buildings.Register();
        People.Register();
        Vehicles.Register();
    }
}
