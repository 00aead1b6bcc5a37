using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Chooses hints for the loading screen: all of one group in any order, then those of another.</summary>
public sealed class LoaderScreenHintsController
{
    private readonly string[][] _groups;
    private List<string> _nextToShow = [];

    public LoaderScreenHintsController(HintsDataContainer hintsData) =>
        _groups = [.. hintsData.Hints.GroupBy(static hint => hint.HintsID, static hint => hint.IdLocHints).Select(static group => group.ToArray())];

    /// <summary>Null when there are no hints.</summary>
    public string? ChooseNextHint()
    {
        if (_groups.Length == 0) return null;
        if (_nextToShow.Count == 0) _nextToShow = [.. _groups[Chance.Shared.Range(0, _groups.Length)]];
        int chosen = Chance.Shared.Range(0, _nextToShow.Count);
        string key = _nextToShow[chosen];
        _nextToShow.RemoveAt(chosen);
        return LocalizationController.Localize(key);
    }
}
