/*
 * Fills the Catalogue by calling the Register of one model class after another, and offers the
 * places of moving parts through Seats. Seats builds a new dictionary from the Catalogue each time
 * it is read, so a caller that needs it often should keep the result. Two seats with the same part
 * name make that read throw, so part names have to be unique across machines, not just within one.
 */
using System.Numerics;

namespace Velmora.Art;

/// <summary>All models of the game.</summary>
public static class ModelSheet
{
    /// <summary>Where each moving part sits on its whole, in world units, by the part's name.</summary>
    public static IReadOnlyDictionary<string, Vector3> Seats => Catalogue.Seats.ToDictionary(seat => seat.Part, seat => seat.At);

    /// <summary>
    /// A new class of models needs its call here to be registered along with the others.
    /// </summary>
    public static void Register()
    {
        Plants.Register();
        Props.Register();
        Ground.Register();
        Streets.Register();
        Homes.Register();
        Farm.Register();
        Corners.Register();
        Leisure.Register();
        BuildersYard.Register();
        // Adds the "coins" particle effect as well as models.
        WorkshopSite.Register();
        Ambience.Register();
        Bushes.Register();
        // Hands over functions, not finished clay. Stores calls Produce.Box and Produce.Capsule
        // directly, so its boxes do not depend on these keys.
        Produce.Register();
        Machines.Register();
        Ovens.Register();
        Slicers.Register();
        LineFittings.Register();
        Temperers.Register();
        Tanks.Register();
        Stores.Register();
        Cranes.Register();
        Buildings.Register();
        People.Register();
        Trades.Register();
        Investors.Register();
        Vehicles.Register();
        Specials.Register();
        Garage.Register();
        CityCarriers.Register();
        CityHelicopters.Register();
        CityPits.Register();
        CityProduce.Register();
        CityVehicles.Register();
        SpaceMachines.Register();
        SpaceSights.Register();
        SkyMachines.Register();
        SkySights.Register();
        AsiaMachines.Register();
        AsiaSights.Register();
        AsiaCountry.Register();
        WaterMachines.Register();
        WaterSights.Register();
        WaterLife.Register();
        TradePosts.Register();
        Rides.Register();
        ParkThings.Register();
        ParkGrounds.Register();
        ParkOrnaments.Register();
        Winter.Register();
        Rewards.Register();
        Lootboxes.Register();
        FieldPictures.Register();
        Welcome.Register();
        Delivery.Register();
        Island.Register();
        DiceBoard.Register();
        ChestRoom.Register();
        OfficeRoom.Register();
        TierViews.Register();
        CityViews.Register();
        Tutor.Register();
        FilmCast.Register();
        FilmProps.Register();
        Effects.Register();
    }
}
