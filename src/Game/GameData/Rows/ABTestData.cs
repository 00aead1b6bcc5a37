namespace Velmora.Game;

/// <summary>The switches that came with one version of the game.</summary>
public sealed class ABTestData : IGDDDataTypeString
{
    public string Version = "";
    public bool A1, A2, A3, A4, A5, A6, A7, A8, A9, A10;

    public string ID => Version;
}

/// <summary>Reads switches.</summary>
public static class ABTests
{
    /// <summary>Off when the table has no row for the version.</summary>
    public static bool IsOn(this StringKeyArray<ABTestData> tests, string version, Func<ABTestData, bool> column) =>
        tests.TryGetValue(version) is { } row && column(row);
}
