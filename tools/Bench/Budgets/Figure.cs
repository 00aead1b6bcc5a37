using System.Globalization;

namespace Velmora.Bench;

/// <summary>Something that was measured. With a limit it is a budget that the game promises to keep.</summary>
internal sealed record Figure(string What, double Value, string Unit, double? Limit = null)
{
    public string ValueText => Value.ToString("0.##", CultureInfo.InvariantCulture);
}
