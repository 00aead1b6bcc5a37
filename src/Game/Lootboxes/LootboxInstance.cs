namespace Velmora.Game;

/// <summary>A lootbox with what lay in it.</summary>
public sealed class LootboxInstance
{
    public string ID = "";
    public LootboxesType LootboxID;

    /// <summary>Keys and amounts of the rewards, each key once; <see cref="LootKeys"/> tells how they are named.</summary>
    public List<KeyValuePair<string, double>> Loot = [];

    public LootboxInstance()
    {
    }

    public LootboxInstance(string id, LootboxesType kind, IEnumerable<KeyValuePair<string, double>>? loot) =>
        (ID, LootboxID, Loot) = (id, kind, [.. loot ?? []]);

    public Dictionary<string, double> LootDictionary => new(Loot);

    /// <summary>Boxes of the same sort that were opened with it.</summary>
    [field: NonSerialized]
    public int Others { get; private init; }

    /// <summary>One that was filled by hand is called otherwise than the sort that it looks like, which promises something else.</summary>
    [field: NonSerialized]
    public Phrase Name
    {
        get => !field.IsEmpty ? field : Others == 0 ? ID + ".name" : Phrase.Plain("{0} ×{1}", Phrase.Of(ID + ".name"), 1 + Others);
        init;
    }

    /// <summary>Two boxes of one sort as one; none for boxes of different sorts.</summary>
    public static LootboxInstance? Combine(LootboxInstance box1, LootboxInstance box2) => box1.ID != box2.ID || box1.LootboxID != box2.LootboxID
        ? null
        : new(box1.ID, box1.LootboxID, box1.With(box2.Loot).Loot) { Others = box1.Others + 1 + box2.Others };

    /// <summary>The same box with more in it.</summary>
    public LootboxInstance With(IEnumerable<KeyValuePair<string, double>> loot) =>
        new(ID, LootboxID, Loot.Concat(loot).AggregateBy(static entry => entry.Key, 0d, static (sum, entry) => sum + entry.Value))
        {
            Others = Others,
        };
}
