using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The syrup tanks of a location.</summary>
public abstract class RecyclingTankBase : Component
{
    public abstract RecyclingTankView GetTankView(int id);

    public abstract void SetIsSecondTankBuilt(bool value);
}
