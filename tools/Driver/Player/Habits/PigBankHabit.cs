using Velmora.Game;

namespace Velmora.Driver;

/// <summary>A player who pays opens the pig bank when it is full, once a day: spending its crystals fills it again.</summary>
internal sealed class PigBankHabit : PlayerHabit
{
    [Inject] private IPigBank _bank = null!;
    [Inject] private IShopController _shop = null!;

    private double _nextDay;

    public override void Act()
    {
        if (Player.Manner.Style != Style.Paying || Player.Days < _nextDay || _bank.Collected < _bank.Capacity() || !Hands.TryAct()) return;
        _nextDay = Player.Days + 1;
        _shop.OnProductPurchase(PigBankController.OfferId);
        Player.Diary.NoteFirst("pig bank");
    }
}
