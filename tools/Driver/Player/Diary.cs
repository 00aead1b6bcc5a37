using Velmora.Game;

namespace Velmora.Driver;

/// <summary>When an automatic player first did each thing, in each place.</summary>
public sealed class Diary(AutoPlayer player)
{
    private readonly List<Entry> entries = [];
    private readonly HashSet<(CityEventType, int, string)> known = [];

    public event Action<Entry>? Noted;

    public IReadOnlyList<Entry> Entries => entries;

    /// <summary>Counts once in each tier and city.</summary>
    public void NoteFirst(string what)
    {
        if (!known.Add((player.City, player.Tier, what))) return;
        entries.Add(new Entry(what, player.City, player.Tier, player.PlayedInTier / 60, player.Days));
        Noted?.Invoke(entries[^1]);
    }

    /// <param name="Minute">Of play in this tier, or in this city.</param>
    /// <param name="Day">Since the player began, absences included.</param>
    public sealed record Entry(string What, CityEventType City, int Tier, double Minute, double Day);
}
