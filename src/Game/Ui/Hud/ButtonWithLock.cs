using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A button of the HUD that says what it waits for when it is clicked while locked.</summary>
public abstract class ButtonWithLock : ButtonWithAttentionSticker
{
    /// <summary>Lies over the button while that is locked.</summary>
    public TooltipButton Tooltip { get; internal init; } = null!;

    /// <summary>The text says nothing without its parameter.</summary>
    protected virtual bool NeedsParameter => false;

    public override void Initialize()
    {
        base.Initialize();
        Tooltip.SetActiveOptimize(!IsInteractable);
    }

    public override void SetInteractable(bool value)
    {
        base.SetInteractable(value);
        Tooltip.SetActiveOptimize(!value);
    }

    /// <summary>Answers like a click on it, also while the HUD is hidden: does its work, or says what unlocks it.</summary>
    /// <param name="explain">Says it elsewhere when the button is not there to see.</param>
    public void Press(Action<Phrase> explain)
    {
        if (IsInteractable) Get<Button>()!.Clicked.Raise();
        else if (Object.ActiveInScene) Tooltip.Answer();
        else explain(Tooltip.Words);
    }

    /// <param name="textID">A key of the game's texts, as is that of its parameter.</param>
    public void SetTooltipText(string textID, string parameterID)
    {
        if (textID.Length > 0 && (parameterID.Length > 0 || !NeedsParameter)) Tooltip.Say(Phrase.Of(textID, Phrase.Of(parameterID)));
    }
}
