using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the makers decide while the game is out: this player's experiment, its data, and what happens when.</summary>
public static class RemoteConfigInstance
{
    private const string
        _experimentNameID = "experiment_name",
        _experimentGroupID = "experiment_group",
        _experimentGdFileName = "experiment_gd_name",
        _eventsID = "experiment_events",
        _weekOfferId = "experiment_schedule",
        _adjustTrackingParametersID = "adjust_tracking_parameters",
        _adjustInterstitialsAttributionID = "adjust_interstitials_attribution";

    private const string NoExperiment = "none", Baseline = "baseline";

    static RemoteConfigInstance()
    {
        Host.AddReset(nameof(RemoteConfigInstance), Reset);
        Reset();
    }

    /// <summary>The value at the start of the current scene.</summary>
    public static string ExperimentName { get; private set; } = null!;

    /// <summary>The value at the start of the current scene.</summary>
    public static string ExperimentGroup { get; private set; } = null!;

    public static string ExperimentNameInRC => ExperimentValue(_experimentNameID);

    public static string ExperimentGroupInRC => ExperimentValue(_experimentGroupID);

    public static bool ExperimentInProcess => !IsNone(ExperimentNameInRC) && !IsNone(ExperimentGroupInRC);

    /// <summary>Empty when this player's data are the usual ones. It becomes part of a path: a value with other signs counts as none.</summary>
    public static string GetRemoteGdFileName =>
        GetValueFromRCInstance(_experimentGdFileName) is var name
            && name.All(static sign => char.IsAsciiLetterOrDigit(sign) || sign is '.' or '_' or '-')
            ? name
            : "";

    /// <summary>The data that a tester forces come before those of the experiment. Empty when they are the usual ones.</summary>
    public static string GetGdFileName(ForceGDType forced) => forced == ForceGDType.None ? GetRemoteGdFileName : $"{Host.Version}_gameData_{forced}";

    /// <summary>When events begin, as compressed data; empty when they follow the shipped ones.</summary>
    public static string GetRemoteEventData => GetValueFromRCInstance(_eventsID);

    /// <summary>When offers of the week begin, as compressed data; empty when they follow the shipped ones.</summary>
    public static string GetRemoteWeekOfferData => GetValueFromRCInstance(_weekOfferId);

    /// <summary>Which reports are left out for players from which network, in JSON.</summary>
    public static string GetAdjustBlockParametersJSON => GetValueFromRCInstance(_adjustTrackingParametersID);

    /// <summary>The networks whose players see adverts between scenes, in JSON.</summary>
    public static string GetAdjustInterstitialsAttributionJson => GetValueFromRCInstance(_adjustInterstitialsAttributionID);

    /// <summary>Ends when the newest values are in force. Until then, and when it fails, the last ones are.</summary>
    public static async Task RefreshConfig()
    {
        Journal.Milestone("START REFRESH CONFIG");
        await Platform.RemoteConfiguration.Fetch(cacheExpiry: TimeSpan.Zero);
        await Platform.RemoteConfiguration.Activate();
        Journal.Milestone("COMPLETE REFRESH CONFIG");
    }

    /// <summary>Keeps the present experiment for reports. A player in none of its groups is of the usual one.</summary>
    public static void TakeExperiment()
    {
        ExperimentName = ExperimentNameInRC;
        ExperimentGroup = ExperimentGroupInRC;
        if (!IsNone(ExperimentName) && IsNone(ExperimentGroup)) ExperimentGroup = Baseline;
    }

    /// <summary>Empty for an unknown key.</summary>
    private static string GetValueFromRCInstance(string key) => Platform.RemoteConfiguration.Values.GetValueOrDefault(key, "");

    private static string ExperimentValue(string key) => GetValueFromRCInstance(key) is { Length: > 0 } value ? value : NoExperiment;

    private static bool IsNone(string value) => value.Equals(NoExperiment, StringComparison.OrdinalIgnoreCase);

    private static void Reset() => (ExperimentName, ExperimentGroup) = (NoExperiment, NoExperiment);
}
