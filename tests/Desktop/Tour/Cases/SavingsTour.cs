/*
 * Tours the pig bank, three boosters and the special delivery in one sitting. Play first waits
 * until all three boosters stand in the side panel, since their entries move while others arrive.
 * It joins the club from within the sale's window, and Take then accepts the remaining two
 * boosters.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The pig bank, the special delivery, and the boosters, which a member of the club takes without adverts.</summary>
public sealed class SavingsTour() : TourCase(
    typeof(PigBankWindow), typeof(SpecialDeliveryWindow), typeof(SpecialDeliveryChancesPopup),
    typeof(SpeedUpOfferWindow), typeof(AddBerriesOfferWindow), typeof(SuddenSaleWindow))
{
    protected override Vector2 Shape => RealGame.Wide;

    /// <summary>
    /// The first Sheet names no row, while the other two change SuddenSaleBoost and
    /// LegendaryLootbox only. The long TimeOnScreen keeps the entries in place until the tour gets
    /// to them.
    /// </summary>
    protected override GameSetup Setup => new GameSetup { Tier = 2, Crystals = 200 }
        .Sheet<BoosterData>(static row => (row.ShowTimeAfterAccept, row.TimeOnScreen) = (2, 600))
        .Sheet<BoosterData>("SuddenSaleBoost", static row => row.Condition.Objects = [2, -1, 0])
        .Sheet<SpecialDeliveryPoolData>("LegendaryLootbox", static row => row.LevelData[1] = 0);

    protected override void Prepare(GameDriver game) => game.Get<IPigBank>().Add(140, "");

    protected override void Play()
    {
        // Each booster pushes the others down when it comes.
        foreach (var booster in (SideOfferType[])[SideOfferType.SpeedUp, SideOfferType.AddBerries, SideOfferType.SuddenSale])
            Game.See(Entry(booster));
        Game.Click(nameof(ActivatePigBankPanelButton));
        LookAt<PigBankWindow>();
        Close<PigBankWindow>();

        // The sale goes first because its window carries the club's banner, and the membership has
        // to be there before anything is accepted.
        Game.Click(Entry(SideOfferType.SuddenSale));
        LookAt<SuddenSaleWindow>();
        Game.Click($"{nameof(SuddenSaleWindow)}/{nameof(VipClubOfferBanner)}");
        Game.Click($"{nameof(VipClubOfferWindow)}/buy");
        // The sale's window is still open underneath, but its button is only clicked once the
        // reward has stopped showing.
        Game.SitOut("the club's reward", () => !Game.Ask(static () => QuietMoment.IsRewardShowing));
        Game.Click($"{nameof(SuddenSaleWindow)}/accept");
        Game.SeeNo(nameof(SuddenSaleWindow));
        Take<AddBerriesOfferWindow>(SideOfferType.AddBerries);
        Take<SpeedUpOfferWindow>(SideOfferType.SpeedUp);
        Game.Picture("speed runs");

        Game.Click(nameof(ActivateSpecialDeliveryButton));
        Game.Click($"{nameof(SpecialDeliveryWindow)}/chances");
        LookAt<SpecialDeliveryChancesPopup>();
        Close<SpecialDeliveryChancesPopup>();
        Game.Click($"{nameof(SpecialDeliveryWindow)}/{nameof(ButtonWithTimer)}");
        LookAt<SpecialDeliveryWindow>();
        Close<SpecialDeliveryWindow>();
    }

    /// <summary>
    /// The path of a booster's entry, for example SideOffersPanel/SpeedUp.
    /// </summary>
    private static string Entry(SideOfferType type) => $"{nameof(SideOffersPanel)}/{type}";

    /// <summary>
    /// Opens a booster from its entry, accepts it and waits for the window to go. T has to be the
    /// window that this type opens, because the paths are made from T's name.
    /// </summary>
    private void Take<T>(SideOfferType type) where T : PanelBase
    {
        Game.Click(Entry(type));
        LookAt<T>();
        Game.Click($"{typeof(T).Name}/accept");
        Game.SeeNo(typeof(T).Name);
    }
}
