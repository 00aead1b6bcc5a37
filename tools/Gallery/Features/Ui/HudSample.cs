/*
 * Sets the texts, timers and stickers of the HUD to fixed values. Fill drives it all and takes the
 * views from ViewHolder without a null check, so the HUD has to be built before Fill runs. Plain
 * buttons go through Say, which shows the button and sets caption and sticker, or through Stick,
 * which sets the sticker alone. The pig bank, orders, money, boosters and task have methods of
 * their own.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>What the HUD says in a factory that runs well.</summary>
internal static class HudSample
{
    public static void Fill()
    {
        FillMoney(ViewHolder.GetView<CurrencyPanelView>()!);
        FillBoosters(ViewHolder.GetView<SideOffersPanel>()!);
        FillTask(ViewHolder.GetView<TasksWindowView>()!);
        Say<ActivateCityEventButton>("2d 14h", "3");
        Say<ActivateBattlePassPanelButton>("Lv 12", "!");
        FillPigBank(ViewHolder.GetView<ActivatePigBankPanelButton>()!);
        Say<ActivateDailyPanelButton>("4/6");
        FillOrders();
        ViewHolder.GetView<ActivateFactoryAdCampaignPanelButton>()!.Show(ServicesEntries.Campaign("new"));
        Say<ActivatePlayerOfficeInventory>("");
        Say<GoToParkButton>("", "!");
        // Stick leaves the visibility and caption of these four buttons as they are.
        Stick<ActivateShopWindowButton>("1");
        Stick<ActivateManagersWindowButton>("!");
        Stick<ActivateProductionWindowButton>("2");
        Stick<ActivatePrestigeWindowButton>("UP");
    }

    /// <summary>Full, with all that its button can show at once.</summary>
    private static void FillPigBank(ActivatePigBankPanelButton button)
    {
        button.SetVisible(true);
        button.Show(new PigBankState(500, 500, 750, IsVip: false, IsWaiting: true, new PigBankLevels(10, 10, 100, 680)));
        // 72 hours less one minute: 259,200 - 60 = 259,140 seconds, or 71 hours and 59 minutes.
        button.UpdateTimerText(72 * 3600 - 60);
    }

    private static void FillOrders()
    {
        var (workshop, warehouse) = (ViewHolder.GetView<ActivateWorkshopButton>()!, ViewHolder.GetView<ActivateWarehousePanelButton>()!);
        workshop.SetVisible(true);
        workshop.UpdateCreatedOrdersCountText(1);
        workshop.SetTimerActive(true);
        workshop.UpdateTimerText(12 * 60);
        warehouse.SetOrderInProgressIconActive(true);
        warehouse.UpdateOrderProgress(26, 40);
    }

    private static void FillMoney(CurrencyPanelView money)
    {
        money.SetSoftValue("48.6M");
        money.SetHardValue("1.2k");
        money.SetManagerPointsValue("860");
        money.SetMedalValue("35");
        money.SetTicketsValue("4");
    }

    private static void FillBoosters(SideOffersPanel boosters)
    {
        // Both timers run against the same total of 60, with 43 and 27 left. Investor, below, has
        // no timer and gets a sum as its caption.
        foreach (var (type, left) in new[] { (SideOfferType.SpeedUp, 43), (SideOfferType.AddBerries, 27) })
        {
            boosters.SetOfferEnabled(type, true);
            boosters.SetActivatedStatus(type, false);
            boosters.ProcessActiveRewardTimer(type, left, 60);
        }
        boosters.SetOfferEnabled(SideOfferType.Investor, true);
        boosters.GetEntry(SideOfferType.Investor).Caption.Text = Money.Soft(5.4e6);
    }

    private static void FillTask(TasksWindowView tasks)
    {
        tasks.Object.SetActive(true);
        tasks.SecondaryTaskView.SetVisible(false);
        tasks.TertiaryTaskView.SetVisible(false);
        tasks.PrimaryTaskView.Show(new TaskGoal("production/oven", Phrase.Of("lvlUp.tasks", Phrase.Of("furnace2.builds"), 25), Money.Hard(15)));
        // The goal above asks for 25, so 18 leaves the task unfinished. The two 25s have to change
        // together.
        tasks.PrimaryTaskView.Show(new TaskProgress(18, 25));
    }

    /// <summary>
    /// Without a sticker argument the sticker's text is overwritten with an empty one, so an
    /// earlier mark does not stay on the button.
    /// </summary>
    private static void Say<T>(string caption, string sticker = "") where T : ButtonWithAttentionSticker
    {
        ViewHolder.GetView<T>()!.SetVisible(true);
        ViewHolder.GetView<T>()!.Caption.Text = caption;
        Stick<T>(sticker);
    }

    private static void Stick<T>(string sticker) where T : ButtonWithAttentionSticker => ViewHolder.GetView<T>()!.AttentionSticker.Text = sticker;
}
