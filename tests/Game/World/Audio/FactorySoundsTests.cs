/*
 * Listens to the whole game at work. The first test lets the chain from the bush to the warehouse
 * run until each work sound was played at least once, the second checks that standing vehicles do
 * not sound like driving ones. Both give the game its own Ears as audio output, and the clips have
 * to be added at the start, before anything can play.
 */
using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.AudioController;

namespace Velmora.Game.Tests;

/// <summary>The sounds of work, in the whole game.</summary>
public sealed class FactorySoundsTests
{
    private static readonly string[] Work =
    [
        HarvestStartTrigger, HarvestProcessTrigger, HarvestEndTrigger, WateringProcessTrigger, BushGrowTrigger, CashGainTrigger,
        BarrelProcessTrigger, OvenProcessTrigger, CraneMoving1Trigger, BerryBoxPlaceTrigger, BerryCapsulePlaceTrigger, BerryBarPlaceTrigger,
        TruckMovingTrigger, TruckBreakTrigger, TruckEngineIdleTrigger, TruckSpeedUpTrigger, AnyTransportWakeUpTrigger, ForklifterMovingTrigger,
    ];

    [Theory]
    [InlineData(CityEventType.None)]
    [InlineData(CityEventType.Water)]
    public void Every_step_from_the_bush_to_the_warehouse_makes_its_sound(CityEventType city)
    {
        var ears = new Ears();
        using var game = new GameDriver(new GameSetup { City = city, Money = 1e6, Host = new HostOptions { Audio = ears } }
            .AtStart(ears.AddClips)
            .AtStart(() => ears.AddClip("Music@water")));
        var rows = game.Tables<SoundDataContainer>().Audio;
        // Evaluated anew at each call, so the result shrinks as Ears.Played grows; it is empty
        // when all the work was heard.
        IEnumerable<string> Unheard() => Work.Select(trigger => rows[trigger].AudioID).Except(ears.Played);
        game.Purse.Money = 1e40;
        game.ClearScreen();
        game.Get<IBrigadesController>().BuyWateringMan();
        game.All<ITransportsController>().OfType<BerryTruckController>().Single().AddTransport(0);
        ChainWork.Build(game, MachineOrder.All.Take(2));
        var town = game.Get<LocationView>();
        // Sounds are only heard near the camera, so it takes turns between its first position and
        // the recycling tank, even rounds here and odd ones there.
        Vector3[] places = [game.Get<ICamera>().GetMovingObjectPosition(), MainCameraView.Facing(town.GetRecyclingTankView(0).Pose.Position)];

        // At most 60 rounds of 5 seconds; it ends as soon as nothing is missing.
        for (int round = 0; round < 60 && Unheard().Any(); round++)
        {
            game.Get<ICamera>().SetPosition(places[round % places.Length]);
            // Fleets fall asleep again, so they are woken in each round to keep the chain moving.
            Array.ForEach(game.All<IAwakeEntities>(), static fleet => fleet.AwakeEntities());
            game.Skip(5);
        }

        // On failure the message names the missing sounds and the state of the chain, which shows
        // where the work got stuck.
        Assert.True(!Unheard().Any(), $"Not heard: {string.Join(", ", Unheard())}\n{ChainWork.Describe(game)}");
    }

    [Fact]
    public void Only_what_drives_sounds_like_it()
    {
        var ears = new Ears();
        using var game = new GameDriver(new GameSetup { Tier = 3, Host = new HostOptions { Audio = ears } }.AtStart(ears.AddClips)
            .Replace(new StandIn<IWorkshop>().Answer(static workshop => workshop.State, WorkshopStage.Stage1WaitingMaterial)));
        foreach (var fleet in game.All<IAwakeEntities>())
        {
            // Sleep followed by waking brings all fleets to the same start, whatever they did
            // while the game loaded.
            fleet.SendToSleep();
            fleet.AwakeEntities();
        }
        var vehicles = game.All<ITransportsController>().OfType<TransportsController>().SelectMany(static fleet => fleet.Vehicles).ToArray();
        for (int second = 0; second < 60; second++)
        {
            game.Skip(1);
            // Checked each second, as a loop that goes on too long may last only for a moment
            // after the stop.
            Assert.DoesNotContain(vehicles, static vehicle => SoundsLikeDriving(vehicle) && vehicle.CurrentState is IdleState or OpenDoorsState);
        }
        // Without a vehicle at its doors the loop above could pass with nothing to check.
        Assert.Contains(vehicles, static vehicle => vehicle.CurrentState is OpenDoorsState);
    }

    /// <summary>
    /// Only a running loop with the truck's or the forklift's driving clip counts; an idling engine
    /// or a single sound such as a brake does not.
    /// </summary>
    private static bool SoundsLikeDriving(TransportController vehicle) =>
        vehicle.View.Object.GetAllBelow<AudioSource>().Any(static channel =>
            channel is { Loops: true, IsPlaying: true }
                && (channel.Clip == Sounds.Find(TruckMovingTrigger) || channel.Clip == Sounds.Find(ForklifterMovingTrigger)));
}
