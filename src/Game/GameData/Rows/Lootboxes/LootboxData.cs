using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A lootbox and what each of its three stages may hold.</summary>
public sealed class LootboxData : IGDDDataTypeString
{
    /// <summary>A kind of loot that weighs no more than this is not counted on.</summary>
    private const float Unlikely = .1f;

    public LootboxesType LootboxID;

    /// <summary>Cards in the whole box.</summary>
    public int MinCardsCount, MaxCardsCount;

    /// <summary>For each stage: kinds of loot, and how likely each is. "-" is nothing.</summary>
    public SerializableDictionary<string, float>[] LootChancePerStage = [];

    /// <summary>For each stage: numbers of cards, and how likely each is.</summary>
    public SerializableDictionary<int, float>[] ManagerChancePerStage = [];

    /// <summary>Minutes of income that a stage with money pays.</summary>
    public float SoftMod;
    public float ManagerCoinsMinMod, ManagerCoinsMaxMod;

    public string ID => LootboxID.ToString();

    /// <summary>Crystals, or rewards of an order in manager coins; another number each time.</summary>
    public float RandomCoinsMod => Chance.Shared.Range(ManagerCoinsMinMod, ManagerCoinsMaxMod);

    /// <summary>It holds cards of one kind, and nothing else.</summary>
    public bool OnlyContainsManagerCardsOrFragments =>
        LootKeys.Cards.Any(card => LootChancePerStage.All(stage => stage.All(loot => loot.Key == card || loot.Key == LootKeys.Nothing)));

    public bool MayHold(string loot) => LootChancePerStage.Any(stage => stage.Any(chance => chance.Key == loot));

    public string GetRandomLoot(int stage) => Draw(LootChancePerStage[stage].Values) ?? LootKeys.Nothing;

    public bool HasManagerCardsLootAfter(int stage) =>
        LootChancePerStage.Skip(stage + 1).Any(static later => later.Any(static loot => LootKeys.Cards.Contains(loot.Key) && loot.Value > Unlikely));

    /// <summary>The first cards of a mixed box may be any number; all others keep the box within its bounds.</summary>
    public int GetManagerCardsCount(int stage, int currentCount)
    {
        var counts = ManagerChancePerStage[stage].Values;
        if (counts.Count == 0) return 0;
        if (currentCount == 0 && HasManagerCardsLootAfter(stage) && !OnlyContainsManagerCardsOrFragments) return Draw(counts);
        var fitting = counts.FindAll(count => currentCount + count.Key >= MinCardsCount && currentCount + count.Key <= MaxCardsCount);
        if (fitting.Count > 0) return Draw(fitting);
        if (currentCount + counts.Max(static count => count.Key) >= MinCardsCount) return 0;
        Journal.Error("Manager cards not enough to fit inside lootbox, recheck the GDD");
        return MinCardsCount - currentCount;
    }

    private static T? Draw<T>(List<SerializableDictionaryItem<T, float>> table) =>
        table.Select(static row => row.Key).RandomElement(table.Select(static row => row.Value));
}
