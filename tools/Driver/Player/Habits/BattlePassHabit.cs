using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Takes what the season's pass has opened; a player who pays buys its golden side.</summary>
internal sealed class BattlePassHabit : PlayerHabit
{
    [Inject] private IBattlePass _pass = null!;
    [Inject] private IShopController _seller = null!;

    /// <summary>One reward at a time: each is shown.</summary>
    public override void Act()
    {
        if (!_pass.IsOn || Player.City != CityEventType.None || !IsAtLeisure || !Hands.AreFree) return;
        if (Player.Manner.Style == Style.Paying && !_pass.Premium.IsOwned) _seller.OnProductPurchase(BattlePassOfferFamily.Premium);
        foreach (var level in _pass.Track.Levels)
        {
            if (!_pass.TakeReward(level.Level, isPremium: false) && !_pass.TakeReward(level.Level, isPremium: true)) continue;
            Hands.Act();
            Player.Diary.NoteFirst($"level {level.Level} of the pass");
            return;
        }
    }
}
