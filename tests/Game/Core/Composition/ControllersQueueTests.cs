namespace Velmora.Game.Tests;

public sealed class ControllersQueueTests
{
    [Fact]
    public void As_many_controllers_as_the_game_expects_take_part_in_each_hook()
    {
        var hooks = new Dictionary<Type, int>
        {
            [typeof(IInit)] = 64, [typeof(ILateInit)] = 5, [typeof(ISessionInit)] = 1, [typeof(IPause)] = 10, [typeof(IExit)] = 6,
            [typeof(IFocus)] = 1, [typeof(IDestroy)] = 1, [typeof(ITick)] = 30, [typeof(IFixedTick)] = 4, [typeof(ILateTick)] = 1,
            [typeof(IInternetUser)] = 1, [typeof(IDatabaseUser)] = 50, [typeof(IGameDataConsumer)] = 49, [typeof(ISavable)] = 34,
            [typeof(IResetEventData)] = 22,
        };
        Assert.Equal(68, ControllersQueue.CurrentQueue.Distinct().Count());
        Assert.Equal(hooks, hooks.ToDictionary(hook => hook.Key, hook => ControllersQueue.CurrentQueue.Count(hook.Key.IsAssignableFrom)));
    }
}
