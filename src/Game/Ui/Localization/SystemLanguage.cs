namespace Velmora.Game;

/// <summary>The languages of devices that decide in which one the game greets a new player.</summary>
public enum SystemLanguage
{
    Belarusian = 3,
    English = 10,
    French = 14,
    German = 15,
    Japanese = 22,
    Korean = 23,
    Portuguese = 28,
    Russian = 30,
    Spanish = 34,
    Ukrainian = 38,

    /// <summary>Every other one.</summary>
    Unknown = 43,
}
