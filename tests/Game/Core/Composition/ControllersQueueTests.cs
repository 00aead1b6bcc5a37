/*
 * Compares the types in the game's assembly that implement a hook with the controllers a running
 * scene really holds, and checks that the queue of controllers has no duplicates. A new hook
 * interface is covered only once it is added to Hooks.
 */
namespace Velmora.Game.Tests;

public sealed class ControllersQueueTests
{
    private static readonly Type[] Hooks =
    [
        typeof(IInit), typeof(ILateInit), typeof(ISessionInit), typeof(IDatabaseUser), typeof(IGameDataConsumer), typeof(ISavable),
        typeof(IResetEventData), typeof(ITick), typeof(IFixedTick), typeof(ILateTick), typeof(IPause), typeof(IReturn), typeof(IFocus),
        typeof(IInternetUser), typeof(IExit), typeof(IDestroy),
    ];

    /// <summary>A controller that is never made would never hear of anything. Only saved values can be saved without being controllers.</summary>
    [Fact]
    public void Whoever_waits_for_a_hook_is_made_with_the_scene()
    {
        using var game = new GameDriver();
        var made = Hooks.SelectMany(static hook => EntryPoint.Controllers.GetDependencies(hook).Cast<object>()).Select(static it => it.GetType());
        // IsAbstract is true for interfaces too, so the hooks themselves drop out.
        var waiting = typeof(EntryPoint).Assembly.GetTypes().Where(static type => !type.IsAbstract && Hooks.Any(hook => hook.IsAssignableFrom(type)));
        // Except compares as sets, so a controller found through several hooks does no harm.
        Assert.Equal([typeof(DbValue<>)], waiting.Except(made));
    }

    [Fact]
    public void No_controller_is_made_twice() => Assert.Distinct(ControllersQueue.CurrentQueue);
}
