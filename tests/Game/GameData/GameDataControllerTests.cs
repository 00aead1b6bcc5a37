using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class GameDataControllerTests : IDisposable
{
    private readonly TestHost host = new() { ExpectsFailures = true };
    private readonly GameDataController data;
    private readonly Actor broken, first, second;

    public GameDataControllerTests()
    {
        var registry = new ControllerRegistry(new Root(), CityEventType.None);
        data = (GameDataController)registry.CreateController(typeof(GameDataController));
        registry.CreateController(typeof(CheatsController));
        (broken, first, second) = (Make(true), Make(false), Make(false));
        registry.InjectImpl(data);

        Actor Make(bool isBroken) => (Actor)registry.CreateController(typeof(Actor), isBroken);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Controllers_that_name_one_container_share_it_and_a_failure_stops_nobody()
    {
        data.SpreadGameData();
        Assert.NotNull(first.Data);
        Assert.Same(first.Data, second.Data);
        Assert.Single(host.Failures);
    }

    [Fact]
    public void Everything_is_saved_but_what_never_started()
    {
        data.NotStarted = [second];
        data.SaveAll();
        Assert.Equal((1, 1, 0), (broken.Saved, first.Saved, second.Saved));
        Assert.Single(host.Failures);
    }

    private sealed class Root : Component;

    private sealed class Actor(bool isBroken) : IGameDataConsumer, ISavable
    {
        public IPartialGameDataContainer? Data { get; private set; }
        public int Saved { get; private set; }
        public Type ContainerType => typeof(BasicGameDataContainer);

        public void AcquireGameData(IPartialGameDataContainer container) => Data = isBroken ? throw new InvalidOperationException("no data") : container;

        public void Save()
        {
            Saved++;
            if (isBroken) throw new InvalidOperationException("not saved");
        }

        public void Reset() { }
    }
}
