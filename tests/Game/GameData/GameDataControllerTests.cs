/*
 * Checks that the controller hands one container to its consumers, saves the controllers, and
 * picks the data file by experiment or forced group. The constructor builds a registry with one
 * broken and two sound actors, which are consumers and savers at once. The broken one throws when
 * it gets data or is saved, and the host collects such failures for the tests to count. The files
 * of the last test differ in their minutes, so the minutes in the container tell which file won.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class GameDataControllerTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Version = "1.27.3" }) { ExpectsFailures = true };
    private readonly GameDataController _data;
    private readonly Actor _broken, _first, _second;

    public GameDataControllerTests()
    {
        var registry = new ControllerRegistry(new Root(), CityEventType.None);
        _data = (GameDataController)registry.CreateController(typeof(GameDataController));
        registry.CreateController(typeof(CheatsController));
        (_broken, _first, _second) = (Make(true), Make(false), Make(false));
        // The actors exist before the controller is injected, so they can be among what it is
        // given.
        registry.InjectImpl(_data);

        Actor Make(bool isBroken) => (Actor)registry.CreateController(typeof(Actor), isBroken);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Controllers_that_name_one_container_share_it_and_a_failure_stops_nobody()
    {
        _data.SpreadGameData();
        Assert.NotNull(_first.Data);
        Assert.Same(_first.Data, _second.Data);
        Assert.Single(_host.Failures);
    }

    [Fact]
    public void Everything_is_saved_but_what_never_started()
    {
        _data.NotStarted = [_second];
        _data.SaveAll();
        // The broken actor counts its call before it throws, hence 1; the second is listed as not
        // started and is passed over.
        Assert.Equal((1, 1, 0), (_broken.Saved, _first.Saved, _second.Saved));
        Assert.Single(_host.Failures);
    }

    /// <summary>
    /// The shipped data have version 41: trial with 41 is used, old-trial with 40 is not. A forced
    /// group goes before the experiment and gives 2.
    /// </summary>
    [Theory]
    [InlineData("trial", ForceGDType.None, 1)]
    [InlineData("old-trial", ForceGDType.None, 0)]
    [InlineData("missing", ForceGDType.None, 0)]
    [InlineData("../trial", ForceGDType.None, 0)]
    [InlineData("", ForceGDType.None, 0)]
    [InlineData("old-trial", ForceGDType.Group_A, 2)]
    public void An_experiment_plays_by_its_own_data_unless_they_are_older(string name, ForceGDType forced, int minutes)
    {
        Ship(GameDataBase.GameDataID, version: 41, minutes: 0);
        Ship("trial", version: 41, minutes: 1);
        Ship("old-trial", version: 40, minutes: 9);
        // This file exists and is newer than the shipped data, so only its name can keep it from
        // being used.
        Ship("../trial", version: 42, minutes: 9);
        Ship("1.27.3_gameData_Group_A", version: 42, minutes: 2);
        Platform.RemoteConfiguration = new LocalRemoteConfiguration
        {
            Values = new Dictionary<string, string> { ["experiment_name"] = "prices", ["experiment_group"] = "A", ["experiment_gd_name"] = name },
        };
        var save = new DataBaseController(CityEventType.None);
        new DbValue<ForceGDType>(save, "gameDataController.forcedGd", forced, SaveType.CityIndependent).Save();

        // The forced group has to be in the save before the controller takes it over, and that
        // before the data are spread.
        _data.AcquireDatabase(save);
        _data.SpreadGameData();
        Assert.Equal(minutes, ((BasicGameDataContainer)_first.Data!).Default.AdsCampaignData.MinutesAddOnClick);
    }

    private static void Ship(string name, int version, int minutes)
    {
        var settings = new BasicGameData();
        settings.AdsCampaignData.MinutesAddOnClick = minutes;
        var file = new MemoryStream();
        StoredTypes.Format.Write(file, new GameData { _basicGameData = [settings], SupportedAppVersionData = new() { GameDataVersion = version } });
        Resources.Add("Data/" + name, file.ToArray);
    }

    private sealed class Root : Component;

    private sealed class Actor(bool isBroken) : IGameDataConsumer, ISavable
    {
        public IPartialGameDataContainer? Data { get; private set; }
        public int Saved { get; private set; }
        public Type ContainerType => typeof(BasicGameDataContainer);

        /// <summary>
        /// When this throws, the assignment is not reached and Data stays null.
        /// </summary>
        public void AcquireGameData(IPartialGameDataContainer container) =>
            Data = isBroken ? throw new InvalidOperationException("no data") : container;

        public void Save()
        {
            Saved++;
            if (isBroken) throw new InvalidOperationException("not saved");
        }

        public void Reset() { }
    }
}
