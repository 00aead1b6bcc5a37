namespace Velmora.Game;

/// <summary>Begins a show that fills the screen, such as that of a box, and leaves the clicks to it until it is over.</summary>
public sealed class WatchShowCommand(Action executeCallback, TutorialTapCanvasView tapCanvas, Action begin) : CommandBase(executeCallback)
{
    public override void Execute()
    {
        begin();
        tapCanvas.SetBlocking(false);
    }

    public override void Tick()
    {
        if (QuietMoment.IsRewardShowing) return;
        tapCanvas.SetBlocking(true);
        Complete();
    }
}
