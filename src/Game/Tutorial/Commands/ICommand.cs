namespace Velmora.Game;

/// <summary>One small piece of a lesson. It tells its step when it is done, at once or later.</summary>
public interface ICommand
{
    void Execute();

    /// <summary>The player has done what it waits for.</summary>
    void Proceed();

    /// <summary>Once a frame, while it is the current one.</summary>
    void Tick();

    /// <summary>The lesson is over or broken off: gives back whatever it still shows or holds.</summary>
    void Release();
}
