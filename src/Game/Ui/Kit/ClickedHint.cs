using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Explains a part in a bubble.</summary>
internal interface IExplanation
{
    /// <summary>The player has clicked the part.</summary>
    void Answer();
}

/// <summary>A part that explains itself to a resting mouse, and does nothing when it is clicked, explains itself to a click, too.</summary>
internal sealed class ClickedHint : Component, IClickHandler
{
    /// <summary>Called when the mouse comes there: what lies on a button by then leaves the click to it.</summary>
    public static void AddTo(SceneObject part)
    {
        if (part.GetAbove<IClickHandler>() is null) part.Add<ClickedHint>();
    }

    public void OnClick(Touch touch) => Object.Get<IExplanation>()?.Answer();
}
