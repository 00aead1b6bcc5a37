namespace Velmora.Game;

/// <summary>One paid game: every second item of a kind raises the prize, and the second key wins it.</summary>
/// <param name="multiplier">How many games were paid at once.</param>
public sealed class ChestSession(ChestRoll roll, BasicGameData.MiniGameData steps, int multiplier)
{
    public const int KeysToOpen = 2;
    public const LootboxesType FirstBox = LootboxesType.ModuleXSLootbox;

    private const int ItemsForStep = 2;

    private readonly Dictionary<ItemType, int> _found = [];
    private int _taken;

    public ChestRoll Roll => roll;

    /// <summary>Under whichever cube is turned over next.</summary>
    public ItemType NextItem => roll.Items[_taken];

    public bool CanOpen => Found(ItemType.Key) == KeysToOpen;

    public int BoxCount => multiplier * (Found(ItemType.Quantity) / ItemsForStep) switch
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

    public ItemType TakeItem()
    {
        var item = roll.Items[_taken++];
        _found[item] = Found(item) + 1;
        return item;
    }

    public int Found(ItemType kind) => _found.GetValueOrDefault(kind);

    /// <summary>The last item of this kind has completed a pair.</summary>
    public bool HasStepped(ItemType kind) => Found(kind) % ItemsForStep == 0;
}
