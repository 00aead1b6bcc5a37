namespace Velmora.Game;

/// <summary>Tells how long the player was away.</summary>
public interface IAbsentInfo
{
    long AbsentTimeSeconds { get; }
}
