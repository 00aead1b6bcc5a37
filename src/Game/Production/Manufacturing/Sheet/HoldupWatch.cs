using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// What the open sheet says about its machine's supplies. News is believed once it has lasted: a machine that lives from hand to mouth works
/// between two waits, and a button that came and went would be missed.
/// </summary>
internal sealed class HoldupWatch(SupplyChain supplies, ITutorialBehaviour tutorial)
{
    /// <summary>Seconds for which another step must be the one that is too slow.</summary>
    private const float Patience = 2;

    private IProductManufacturer? _machine;
    private ManufacturingType _type;
    private Holdup? _news;
    private float _lasted;

    /// <summary>Null while the machine has what it needs.</summary>
    public Holdup? Current { get; private set; }

    /// <summary>Looks at a machine afresh; null for one that is not built.</summary>
    public void Begin(IProductManufacturer? machine, ManufacturingType type)
    {
        (_machine, _type, _lasted, Current) = (machine, type, 0, null);
        Current = _news = Look();
    }

    /// <summary>True when there is something new to say.</summary>
    public bool Tick()
    {
        var news = Look();
        _lasted = news == _news ? _lasted + Clock.Delta : 0;
        _news = news;
        if (news == Current || _lasted < TimeToBelieve(news)) return false;
        Current = news;
        return true;
    }

    /// <summary>Nothing during a lesson. A machine at its last piece will soon wait again.</summary>
    private Holdup? Look() => _machine is null || tutorial.IsShowingTutorial ? null
        : supplies.HoldupOf(_machine, _type) ?? (_machine.HasNoStock ? Current : null);

    /// <summary>A machine has enough once it has had something ready for longer than one piece takes.</summary>
    private float TimeToBelieve(Holdup? news) =>
        Patience + (news is null && !tutorial.IsShowingTutorial ? _machine!.ManufactureTime(_machine.OptimizationLevel) : 0);
}
