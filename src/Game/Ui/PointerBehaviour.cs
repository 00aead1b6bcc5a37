using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a pointer at the edge of the screen points at: how it looks, and what a click on it does.</summary>
public abstract class PointerBehaviour(Action action, string primaryIcon, string secondaryIcon)
{
    /// <summary>It also shows over what it points at, once that is in sight.</summary>
    public abstract bool ShowAnimation { get; }

    public void OnCLick() => action();

    public void Setup(PointerButton button) =>
        (button.ImagePrimary.Sprite, button.ImageSecondary.Sprite) = (Sprites.Get(primaryIcon), Sprites.Get(secondaryIcon));
}

/// <summary>To the warehouse, when that is nearly full.</summary>
public sealed class FactoryPointerBehaviour(Action action)
    : PointerBehaviour(action, "Sprites/warehouse_attention_pointer", "Sprites/warehouse_attention_icon")
{
    public override bool ShowAnimation => true;
}

/// <summary>To a trade post of the park.</summary>
public sealed class ParkPointerBehaviour(Action action) : PointerBehaviour(action, "Sprites/park_point_base", "Sprites/park_point_icon")
{
    public override bool ShowAnimation => false;
}
