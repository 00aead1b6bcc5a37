namespace Velmora.Game;

/// <summary>A controller with a second part of its start, when all others have had their first.</summary>
public interface ILateInit
{
    void LateInit();
}
