namespace Velmora.Bench;

/// <summary>Something the game promises to do within a limit, and how to find out whether it does.</summary>
internal sealed record Budget(string What, string Unit, double Limit, Func<double> Measure);
