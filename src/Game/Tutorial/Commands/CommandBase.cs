namespace Velmora.Game;

/// <summary>A command that waits for nothing and holds nothing, unless it says so.</summary>
public abstract class CommandBase(Action executeCallback) : ICommand
{
    public abstract void Execute();

    public virtual void Proceed() { }

    public virtual void Tick() { }

    public virtual void Release() { }

    /// <summary>The next command runs before this call returns.</summary>
    protected void Complete() => executeCallback();
}
