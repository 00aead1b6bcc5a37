using Velmora.Game;

namespace Velmora.Driver;

/// <summary>A player who pays opens the pig bank when it is full.</summary>
internal sealed class PigBankHabit : PlayerHabit
{
    [Inject] private IPigBank _bank = null!;
    [Inject] private IShopController _shop = null!;

    public override void Act()
    {
        if (Player.Manner.Style != Style.Paying || _bank.Collected < _bank.Capacity()) return;
        _shop.OnProductPurchase(PigBankController.OfferId);
        Player.Diary.NoteFirst("pig bank");
    }
}
