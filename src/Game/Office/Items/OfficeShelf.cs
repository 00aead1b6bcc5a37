namespace Velmora.Game;

/// <summary>The things of one kind that the player holds. Saved ones whose rows have left the sheets are kept aside and saved again.</summary>
internal sealed class OfficeShelf<T> where T : class, IOfficeItem
{
    private readonly List<PlayerOfficeModuleItemSnapshot> _unknown = [];

    public List<T> Items { get; } = [];

    /// <param name="restore">Answers null for a record that nothing is known of.</param>
    public void Load(PlayerOfficeModuleItemSnapshots? saved, Func<PlayerOfficeModuleItemSnapshot, T?> restore)
    {
        foreach (var record in saved?.Snapshots ?? [])
        {
            if (record?.ID is null) continue;
            if (restore(record) is { } item) Items.Add(item);
            else _unknown.Add(record);
        }
    }

    public PlayerOfficeModuleItemSnapshots GetSnapshots() => new() { Snapshots = [.. Items.Select(static item => item.GetSnapshot()), .. _unknown] };
}
