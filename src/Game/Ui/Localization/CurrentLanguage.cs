namespace Velmora.Game;

/// <summary>The languages that the game speaks, by the numbers of <see cref="SystemLanguage"/>. The choice is saved by its name.</summary>
public enum CurrentLanguage
{
    English = 10,
    French = 14,
    German = 15,
    Japanese = 22,
    Korean = 23,
    Portuguese = 28,
    Russian = 30,
    Spanish = 34,

    /// <summary>English as well; the player cannot choose it.</summary>
    Default = 42,
}
