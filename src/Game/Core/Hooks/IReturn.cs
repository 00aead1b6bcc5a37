namespace Velmora.Game;

/// <summary>A controller that is told when somebody touches the open game again, after he had left it without hiding its window.</summary>
public interface IReturn
{
    /// <param name="leftAt">His last touch.</param>
    void OnReturn(GameTimestamp leftAt);
}
