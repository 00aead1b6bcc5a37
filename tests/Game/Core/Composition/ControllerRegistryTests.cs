/*
 * Checks how ControllerRegistry makes controllers from a list of types, fills their constructors
 * and [Inject] members, and answers lookups by type. The constructor puts a Root into a test host
 * and hands it to the registry with the city Sky, and a controller can ask for both in its
 * constructor. The nested classes are the controllers, and the two empty interfaces are what they
 * offer to and want from each other. Views come from the static ViewHolder, which a test has to
 * fill or reset itself.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class ControllerRegistryTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Root _root;
    private readonly ControllerRegistry _registry;

    public ControllerRegistryTests()
    {
        _root = _host.Add<Root>();
        _registry = new ControllerRegistry(_root, CityEventType.Sky);
    }

    private interface IFruit;

    private interface ITree;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void One_member_gets_the_first_controller_and_a_list_gets_all_in_order()
    {
        ViewHolder.AddView(_root, 0);
        // The order of this list decides the result: Apple stands before Pear, so it becomes First
        // and leads both collections.
        _registry.CreateControllers([typeof(Apple), typeof(Pear), typeof(Basket), typeof(Nameless)]);
        _registry.InjectControllers();

        var basket = (Basket)_registry.GetDependency(typeof(ITree))!;
        Assert.IsType<Apple>(basket.First);
        Assert.Equal([typeof(Apple), typeof(Pear)], basket.All.Select(fruit => fruit.GetType()));
        Assert.Equal(basket.All, basket.AllAgain);
        Assert.Same(_root, basket.View);
        Assert.Equal((CityEventType.Sky, (Component)_root), (basket.City, basket.Place));
    }

    [Fact]
    public void A_missing_view_stays_missing_and_a_missing_controller_is_an_error()
    {
        // The registry was built with this Root, but nobody added it to ViewHolder, so it is no
        // known view. For a component that means null or an empty array, while an interface
        // without a controller throws.
        Assert.Null(_registry.GetDependency(typeof(Root)));
        Assert.Empty(_registry.GetDependencies(typeof(Root)));
        Assert.Equal("Dependency wasn't fount for IFruit",
            Assert.Throws<InvalidOperationException>(() => _registry.GetDependency(typeof(IFruit))).Message);
        Assert.Equal("Dependencies wasn't fount for IFruit",
            Assert.Throws<InvalidOperationException>(() => _registry.GetDependencies(typeof(IFruit))).Message);
    }

    [Fact]
    public void Who_asks_for_a_view_waits_until_all_others_are_made()
    {
        // Gardener stands first but needs the Root that Planter's constructor adds, so he gets a
        // view only if his creation is put off.
        _registry.CreateControllers([typeof(Gardener), typeof(Planter)]);
        Assert.Same(ViewHolder.GetView<Root>(), ((Gardener)_registry.GetDependency(typeof(IFruit))!).View);

        ViewHolder.Reset();
        _registry.CreateControllers([typeof(Gardener)]);
        // The Gardener of the first call is still registered at index 0, so the new one is at
        // index 1. ViewHolder is empty now, and he is made with null instead of being left out.
        Assert.Null(((Gardener)_registry.GetDependencies(typeof(IFruit)).GetValue(1)!).View);
    }

    [Fact]
    public void Two_that_wait_for_each_other_are_left_out()
    {
        // Hen and Egg both want a view and so have to wait, and each offers what the other asks
        // for. Apple and Basket could serve them, yet the pair is refused, which leaves Apple as
        // the only fruit.
        _registry.CreateControllers([typeof(Apple), typeof(Basket), typeof(Hen), typeof(Egg)]);
        Assert.Single(_registry.GetDependencies(typeof(IFruit)));
        Assert.Contains(_host.Lines, line => line is { Level: JournalLevel.Error, Text: "Hen has cross dependencies with Egg" });
        _registry.CreateControllers([typeof(Ouroboros)]);
        Assert.Contains(_host.Lines, line => line is { Level: JournalLevel.Error, Text: "Ouroboros depends on itself via constructor" });
    }

    private sealed class Root : Component;

    private sealed class Apple : IFruit;

    private sealed class Pear : IFruit;

    private sealed class Nameless;

    /// <summary>
    /// The members to inject sit in a base class on purpose: reflection on Basket alone does not
    /// return a private field of its base, so the registry has to walk up the base types.
    /// </summary>
    private abstract class BasketBase
    {
        [Inject] private IFruit _first = null!;

        public IFruit First => _first;

        [Inject] protected internal IFruit[] All { get; private set; } = null!;
    }

    private sealed class Basket(CityEventType city, Component place) : BasketBase, ITree
    {
        [Inject] private Root _view = null!;

        [Inject] public List<IFruit> AllAgain { get; private set; } = null!;

        public Root View => _view;
        public CityEventType City => city;
        public Component Place => place;
    }

    private sealed class Planter
    {
        public Planter() => ViewHolder.AddView(new Root(), 0);
    }

    private sealed class Gardener(Root view) : IFruit
    {
        public Root View => view;
    }

    private sealed class Hen(ITree tree, Root view) : IFruit
    {
        public override string ToString() => $"{tree} {view}";
    }

    private sealed class Egg(IFruit fruit, Root view) : ITree
    {
        public override string ToString() => $"{fruit} {view}";
    }

    private sealed class Ouroboros(IFruit fruit, Root view) : IFruit
    {
        public override string ToString() => $"{fruit} {view}";
    }
}
