using Velmora.Game;

namespace Velmora.Driver;

/// <summary>When an automatic player first did each thing, in each place.</summary>
public sealed class Diary(AutoPlayer player)
{
    private readonly List<Entry> _entries = [];
    private readonly HashSet<(CityEventType, int, string)> _known = [];

    public event Action<Entry>? Noted;

    public IReadOnlyList<Entry> Entries => _entries;

    /// <summary>Counts once in each tier and city.</summary>
    public void NoteFirst(string what)
    {
        if (!_known.Add((player.City, player.Tier, what))) return;
        _entries.Add(new Entry(what, player.City, player.Tier, player.PlayedInTier / 60, player.Days));
        Noted?.Invoke(_entries[^1]);
    }

    /// <param name="Minute">Of play in this tier, or in this city.</param>
    /// <param name="Day">Since the player began, absences included.</param>
    public sealed record Entry(string What, CityEventType City, int Tier, double Minute, double Day);
}
