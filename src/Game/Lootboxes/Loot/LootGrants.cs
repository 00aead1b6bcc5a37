/*
 * Pays out a filled box. Grant walks through the loot, splits each key into kind and ID with
 * LootKeys, and hands the amount to the currency or inventory of that kind. It keeps no record of
 * what was paid, so a second call with the same box pays again.
 */
namespace Velmora.Game;

/// <summary>Gives the player what lay in a box.</summary>
internal sealed class LootGrants
{
    private const string Source = "lootbox";

    [Inject] private ISoftCurrency _soft = null!;
    [Inject] private IHardCurrency _hard = null!;
    [Inject] private IManagerPointCurrency _managerCoins = null!;
    [Inject] private ICardInventory _cards = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ITrees _trees = null!;
    [Inject] private IPlayerOfficeInventory _office = null!;

    public void Grant(LootboxInstance box, LootboxActionBy actionBy)
    {
        foreach (var (key, amount) in box.Loot)
        {
            string id = LootKeys.IdOf(key);
            // The int casts cut off fractions, so 2.9 cards become 2, while manager coins are
            // rounded to the nearest whole. Whatever kind has no case of its own goes to the
            // office inventory.
            switch (LootKeys.KindOf(key))
            {
                case LootKeys.Soft: _soft.AddSoftCurrency("", "", amount); break;
                case LootKeys.Hard: _hard.AddHardCurrency(Source, Source, $"{box.LootboxID}", (int)amount, "free"); break;
                case LootKeys.ManagerCoins:
                    _managerCoins.AddManagerPointCurrency(Source, box.ID, "", (int)MathF.Round((float)amount), $"{actionBy}", true);
                    break;
                case LootKeys.ManagerCard: _cards.CollectCards(id, (int)amount); break;
                case LootKeys.Fragment: GrantFragments(id, (int)amount); break;
                case LootKeys.TreeCard: _trees.CollectCards(id, (int)amount); break;
                default: _office.CollectPlayerOfficeModuleItem(box.ID, id, (int)amount); break;
            }
        }
    }

    private void GrantFragments(string id, int count)
    {
        // The workshop takes one fragment per call, so a count of 3 means three calls.
        for (int i = 0; i < count; i++) _workshop.AddBlueprintFragment(BlueprintFragment.BlueprintOf(id), id);
    }
}
