namespace Velmora.Game;

/// <summary>Which way money went, in the words of the reports.</summary>
public enum GoldAction
{
    Get,
    Spent,
}
