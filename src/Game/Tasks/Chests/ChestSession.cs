namespace Velmora.Game;

/// <summary>One paid game: every second item of a kind raises the prize, and the second key wins it.</summary>
public sealed class ChestSession(ChestRound round, BasicGameData.MiniGameData steps)
{
    public const int KeysToOpen = 2;
    public const LootboxesType FirstBox = LootboxesType.ModuleXSLootbox;

    private const int ItemsForStep = 2;

    public ChestRoll Roll => round.Roll;

    /// <summary>The cubes that lie open, with their items.</summary>
    public IEnumerable<(int Cube, ItemType Item)> Turned => round.Cubes.Zip(Roll.Items);

    /// <summary>Under whichever cube is turned over next.</summary>
    public ItemType NextItem => Roll.Items[round.Cubes.Count];

    public bool CanOpen => Found(ItemType.Key) == KeysToOpen;

    public int BoxCount => round.Games * (Found(ItemType.Quantity) / ItemsForStep) switch
    {
        0 => 1,
        1 => steps.QuantityX2LootboxesCount,
        _ => steps.QuantityX4LootboxesCount,
    };

    public LootboxesType Box => (Found(ItemType.Rare) / ItemsForStep) switch
    {
        0 => FirstBox,
        1 => LootboxesType.ModuleSmallLootbox,
        _ => LootboxesType.ModuleBigLootbox,
    };

    public ItemType TakeItem(int cube)
    {
        var item = NextItem;
        round.Cubes.Add(cube);
        return item;
    }

    /// <summary>The key that has won lies under its cube again, for a chest that did not come to open.</summary>
    public void PutBackLastKey()
    {
        if (CanOpen) round.Cubes.RemoveAt(round.Cubes.Count - 1);
    }

    public int Found(ItemType kind) => Turned.Count(turned => turned.Item == kind);

    /// <summary>The last item of this kind has completed a pair.</summary>
    public bool HasStepped(ItemType kind) => Found(kind) % ItemsForStep == 0;
}
