namespace Velmora.Game;

/// <summary>Shows running tasks beside the location.</summary>
[Pending]
public sealed class TaskIconController : IInit, ITaskIcon, ITutorialControlled
{
    public void Init() { }
}
