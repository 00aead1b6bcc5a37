namespace Velmora.Engine;

/// <summary>Raises an event when it is clicked; code may raise the same event whatever the flags say.</summary>
public sealed class Button : Widget, IClickHandler
{
    public Listeners Clicked { get; } = new();

    public void OnClick(Touch touch)
    {
        if (!IsUsable) return;
        Select();
        Clicked.Raise();
    }
}
