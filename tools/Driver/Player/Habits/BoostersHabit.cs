/*
 * Goes through the side offers until a click opens a booster's window, accepts there and waits
 * until window and advert are gone, so a call takes one booster at most.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Takes the boosters that are offered for an advert.</summary>
internal sealed class BoostersHabit : PlayerHabit
{
    private static readonly SideOfferType[] Boosters = [SideOfferType.SpeedUp, SideOfferType.AddBerries, SideOfferType.SuddenSale];

    /// <summary>From one offer of a booster to the next.</summary>
    private const double MinutesBetween = 15;

    [Inject] private SideOffersPanel _column = null!;

    public override void Act()
    {
        if (Game.Window is not null || !Hands.AreFree) return;
        foreach (var type in Boosters)
        {
            var button = _column.GetEntry(type).Button;
            // TryAdvert stands last, so it is asked only for a button that is in the scene and can
            // be pressed.
            if (button is { Interactable: true, Object.ActiveInScene: true } && Hands.TryAdvert($"{type}", MinutesBetween)) button.Clicked.Raise();
            // If the click opened no such window, the next type gets its turn in the same call.
            if (Game.Window is not BoosterOfferWindow window) continue;
            Hands.Act();
            window.CallAccept();
            Game.SkipUntil(() => !window.Activated && !ViewHolder.AdActive, within: 60);
            Player.Diary.NoteFirst("booster");
            return;
        }
    }
}
