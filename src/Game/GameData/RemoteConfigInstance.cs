using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the makers decide while the game is out: which experiment this player takes part in, and with which data.</summary>
public static class RemoteConfigInstance
{
    private const string _experimentNameID = "experiment_name", _experimentGroupID = "experiment_group", _experimentGdFileName = "experiment_gd_name";
    private const string NoExperiment = "none", Baseline = "baseline";

    static RemoteConfigInstance()
    {
        Host.AddReset(nameof(RemoteConfigInstance), Reset);
        Reset();
    }

    /// <summary>The values in force, by key.</summary>
    public static IReadOnlyDictionary<string, string> Values { get; set; } = null!;

    /// <summary>What the running scene began with.</summary>
    public static string ExperimentName { get; private set; } = null!;

    /// <summary>What the running scene began with.</summary>
    public static string ExperimentGroup { get; private set; } = null!;

    public static string ExperimentNameInRC => ExperimentValue(_experimentNameID);

    public static string ExperimentGroupInRC => ExperimentValue(_experimentGroupID);

    public static bool ExperimentInProcess => !IsNone(ExperimentNameInRC) && !IsNone(ExperimentGroupInRC);

    /// <summary>Empty when this player's data are the usual ones. It becomes part of a path: a value with other signs counts as none.</summary>
    public static string GetRemoteGdFileName =>
        GetValueFromRCInstance(_experimentGdFileName) is var name && name.All(IsSafe) ? name : "";

    /// <summary>Empty for an unknown key.</summary>
    public static string GetValueFromRCInstance(string key) => Values.GetValueOrDefault(key, "");

    /// <summary>Ends when the newest values are in force, or cannot be had.</summary>
    public static async Task RefreshConfig()
    {
        Journal.Error("START REFRESH CONFIG");
        await Platform.RemoteConfiguration.Fetch(cacheExpiry: TimeSpan.Zero);
        await Platform.RemoteConfiguration.Activate();
        Values = Platform.RemoteConfiguration.Values;
        Journal.Error("COMPLETE REFRESH CONFIG");
    }

    /// <summary>Keeps the present experiment for reports. A player in none of its groups is of the usual one.</summary>
    public static void TakeExperiment()
    {
        (ExperimentName, ExperimentGroup) = (ExperimentNameInRC, ExperimentGroupInRC);
        if (!IsNone(ExperimentName) && IsNone(ExperimentGroup)) ExperimentGroup = Baseline;
    }

    private static string ExperimentValue(string key) => GetValueFromRCInstance(key) is { Length: > 0 } value ? value : NoExperiment;

    private static bool IsSafe(char sign) => char.IsAsciiLetterOrDigit(sign) || sign is '.' or '_' or '-';

    private static bool IsNone(string value) => value.Equals(NoExperiment, StringComparison.OrdinalIgnoreCase);

    private static void Reset() => (Values, ExperimentName, ExperimentGroup) = (new Dictionary<string, string>(), NoExperiment, NoExperiment);
}
