using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Takes the boosters that are offered for an advert.</summary>
internal sealed class BoostersHabit : PlayerHabit
{
    private static readonly SideOfferType[] Boosters = [SideOfferType.SpeedUp, SideOfferType.AddBerries, SideOfferType.SuddenSale];

    [Inject] private SideOffersPanel _column = null!;

    public override void Act()
    {
        if (!Player.Manner.WatchesAdverts || Game.Window is not null) return;
        foreach (var type in Boosters)
        {
            var button = _column.GetEntry(type).Button;
            if (button is { Interactable: true, Object.ActiveInScene: true }) button.Clicked.Raise();
            if (Game.Window is not BoosterOfferWindow window) continue;
            window.CallAccept();
            Game.SkipUntil(() => !window.Activated && !ViewHolder.AdActive, within: 60);
            Player.Diary.NoteFirst("booster");
            return;
        }
    }
}
