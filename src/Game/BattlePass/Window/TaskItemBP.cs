/*
 * Draws one task of the pass as a card with icon, name, progress bar and pay. Build makes the
 * parts once, and Show fills them from a PassTask, so one row can be given another task later.
 * IconOf and BoxIcon choose the picture by the kind of task.
 */
using Velmora.Engine;
using static Velmora.Game.TaskTypesBP;

namespace Velmora.Game;

/// <summary>One task of the day: what to do, how far it has come and the points that it pays.</summary>
public sealed class TaskItemBP : Component, ILayout
{
    private Area _card = null!;
    private Image _icon = null!, _tick = null!;
    private TextLabel _name = null!, _points = null!;
    private Bar _progress = null!;
    /// <summary>
    /// Null until the first Show, so the first task is drawn even if it equals the default.
    /// </summary>
    private PassTask? _shown;

    public void Build(Area area)
    {
        _card = area.AsColumn().FitHeight().CardRow();
        _icon = _card.Showcase(Tint.White).Sized(120, 120).Icon("event/battlepass", 96).At(0, 0, from: Corner.Middle);
        var middle = _card.Column(Gap.Small).Fill();
        _name = middle.Heading(size: TextSize.Medium);
        _progress = middle.Bar();
        var pay = _card.Well().Sized(136, 120);
        pay.Icon("event/battlepass", 66).At(0, 6, from: Corner.Top).ExplainMoney();
        _points = pay.Heading(size: TextSize.Medium, align: TextAlign.Middle).Across(6, 4, 6, 44, Corner.Bottom);
        _tick = pay.RaisedIcon("sign/tick", 64).At(-14, -14, from: Corner.TopRight);
    }

    public void Show(PassTask task)
    {
        // Records compare by value, so a refresh that changes nothing about the task costs no
        // redraw.
        if (task == _shown) return;
        _shown = task;
        this.Named($"{task.Kind}");
        _icon.Sprite = _card.Theme.Sprite(IconOf(task.Kind));
        var name = Phrase.Of("task.number" + task.Number);
        // A task that repeats shows its rounds, such as 1/3, until Done reaches Times; after that
        // the name stands alone.
        _name.Say(task.IsFinished ? name : Phrase.Plain("{0} {1}", name, Money.Of("sign/refresh", $"{task.Done}/{task.Times}")));
        _points.Text = $"+{task.Points}";
        _tick.Object.SetActive(task.IsFinished);
        _card.Recolour(task.IsFinished ? Tint.Green : Tint.White);
        _progress.Tint = task.IsFinished ? Tint.Green : Tint.Blue;
        // Progress is rounded down to whole steps, so 2.7 of 4 fills half the bar, not two thirds.
        // A finished task fills it whatever its progress says.
        _progress.Show(task.IsFinished ? 1 : (float)Math.Floor(task.Progress) / task.Goal);
        if (task.IsFinished) _progress.Label.Say("completed.task.battle.pass");
        else _progress.Label.Text = Utils.ShortProgress(task.Progress, task.Goal);
    }

    /// <summary>
    /// A kind without a line of its own gets the last picture and raises no error, so a new kind
    /// should be added here to have its own.
    /// </summary>
    private static string IconOf(TaskTypesBP kind) => kind switch
    {
        Return => "pass/return",
        treesPick => "booster/berries",
        treesWater => "pass/water",
        collectCoinsManagers => "currency/manager",
        collectCredits => "currency/park",
        expendHard => "currency/hard",
        makeOrdersWorkshop => "workshop/hall",
        makeOrders => "warehouse/hall",
        openSalesLootbox => BoxIcon(LootboxesType.SalesLootbox),
        openRecipeLootbox => BoxIcon(LootboxesType.RecipeLootbox),
        openFreeLootbox => BoxIcon(LootboxesType.FreeLootbox),
        openPremiumLootbox => BoxIcon(LootboxesType.PremiumLootbox),
        openPMLootbox => BoxIcon(LootboxesType.PMLootbox),
        openWorkshopLootbox => BoxIcon(LootboxesType.WorkshopLootbox),
        openModuleLootbox => BoxIcon(LootboxesType.ModuleSmallLootbox),
        openSpecialDelivery => "offer/delivery",
        increaseManagers => "menu/managers",
        increaseWorkshopPrints => "reward/blueprint",
        increaseParkPrints => "sign/tradepost",
        lookRewardADS => "ticket/advert",
        buyShop => "menu/shop",
        _ => "event/leaderboard",
    };

    /// <summary>
    /// The picture is looked up by the name of the enum member, so renaming a member of
    /// LootboxesType changes what is looked up.
    /// </summary>
    private static string BoxIcon(LootboxesType box) => Reward.IconOf($"{box}")!;
}
