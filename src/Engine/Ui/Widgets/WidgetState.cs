namespace Velmora.Engine;

public enum WidgetState
{
    Normal,

    /// <summary>The mouse is over it.</summary>
    Highlighted,
    Pressed,

    /// <summary>It was the last one clicked.</summary>
    Selected,

    /// <summary>Not interactable, by itself or by a group.</summary>
    Disabled,
}

public enum Transition
{
    None,
    Colours,
    Sprites,
}

/// <summary>What the face is multiplied with in each state.</summary>
public readonly record struct StateColours(Colour Normal, Colour Highlighted, Colour Pressed, Colour Selected, Colour Disabled)
{
    public static readonly StateColours Plain = new(Colour.White, Colour.White, Colour.White, Colour.White, new Colour(200, 200, 200, 128));

    internal Colour this[WidgetState state] => state switch
    {
        WidgetState.Highlighted => Highlighted,
        WidgetState.Pressed => Pressed,
        WidgetState.Selected => Selected,
        WidgetState.Disabled => Disabled,
        _ => Normal,
    };
}

/// <summary>What the face shows instead of its own sprite in each state; its own where there is none.</summary>
public readonly record struct StateSprites(Sprite? Highlighted, Sprite? Pressed, Sprite? Selected, Sprite? Disabled)
{
    internal Sprite? this[WidgetState state] => state switch
    {
        WidgetState.Highlighted => Highlighted,
        WidgetState.Pressed => Pressed,
        WidgetState.Selected => Selected,
        WidgetState.Disabled => Disabled,
        _ => null,
    };
}
