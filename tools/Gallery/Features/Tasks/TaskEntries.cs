/*
 * Fills the three task buttons of the HUD for each state. ShowTasks shows the HUD, takes the task
 * view from ViewHolder and gives the primary task a first progress. "vehicles" and "counts" then
 * set all three tasks and return; the other states share the code at the end, with the reward and
 * status varying. The helper Show puts a goal and its progress on one button.
 */
using Velmora.Game;
using TaskStatus = Velmora.Game.TaskStatus;

namespace Velmora.Gallery;

/// <summary>The three tasks on the HUD.</summary>
internal static class TaskEntries
{
    [Entry("tasks", "running", "two rewards", "vehicles", "counts", "done", "event", "dice")]
    private static void ShowTasks(Stage stage)
    {
        string state = stage.View.State;
        // The theme is set before ShowHud, so the HUD comes up in it.
        if (state is "event" or "dice") stage.Theme = Theme.Space;
        stage.ShowHud();
        var window = ViewHolder.GetView<TasksWindowView>()!;
        window.SetHasGroups(state == "event");
        window.SetActiveDiceGameReward(state == "dice");
        // Reaches the primary and secondary tasks; the tertiary one is given no status and keeps
        // the default of TaskProgress.
        var status = state switch { "done" => TaskStatus.Completed, "event" => TaskStatus.RewardClaimed, _ => TaskStatus.Active };
        window.PrimaryTaskView.Show(new TaskProgress(18, 25, status));
        if (state == "vehicles")
        {
            Show(window.PrimaryTaskView, new("transport/truck.full", Phrase.Of("BuyBerryTruck.tasks", 2), Money.Hard(3)), new(1, 2));
            Show(window.SecondaryTaskView, new("transport/loader.gold.full", Phrase.Of("BuyWarehouseLoader.tasks", 2), Money.Hard(3)), new(1, 2));
            // Phrases nest: the inner one becomes the first argument of the outer. The 16 must
            // match the goal in the progress below, 3 of 16, as nothing checks that text and bar
            // agree.
            var upgrade = Phrase.Of("lvlUp.fleet.tasks", Phrase.Of("UpgradeWarehouseLoader.equip"), 16);
            Show(window.TertiaryTaskView, new("transport/loader.gold.full", upgrade, Money.Hard(3)), new(3, 16));
            // Without this return the shared code below would overwrite the second and third
            // tasks.
            return;
        }
        // Large targets, to see how wide numbers fit: 350 of 1400 and 40 of 225. The managers'
        // phrase takes 6 and 10, of which the bar uses the 6.
        if (state == "counts")
        {
            Show(window.PrimaryTaskView,
                new("production/temperer", Phrase.Of("produce.tasks", Phrase.Of("product3.tasks"), 1400), Money.Hard(3)), new(350, 1400));
            Show(window.SecondaryTaskView,
                new("currency/manager", Phrase.Of("collect.tasks", Phrase.Of("token.tasks"), 225), Money.Hard(3)), new(40, 225));
            Show(window.TertiaryTaskView, new("menu/managers", Phrase.Of("managers.tasks", 6, 10), Money.Hard(3)), new(1, 6));
            return;
        }
        // Two rewards are two money texts joined by a space in one string; the other states show a
        // single 850,000.
        string reward = state == "two rewards" ? $"{Money.Of("currency/medal", 45)} {Money.Of("material/wood", 19)}" : Money.Soft(850e3);
        Show(window.SecondaryTaskView,
            new("production/tank", Phrase.Of("lvlUp.tasks", Phrase.Of("syrup1.builds"), 125), reward), new(98, 125, status));
        var move = Phrase.Of("moveon.tasks", Phrase.Of("prestige.name.8.prestige"));
        string cards = Money.Of(ManagerIds.FaceOf("Order.Loader.Manager"), 2);
        // HasBar is off, so the 7 of 8 is passed without a bar asked for. In "two rewards" the
        // reward is two manager cards, otherwise 50 crystals.
        Show(window.TertiaryTaskView, new("menu/prestige", move, state == "two rewards" ? cards : Money.Hard(50), HasBar: false), new(7, 8));
    }

    private static void Show(TaskIconButton view, TaskGoal goal, TaskProgress progress)
    {
        // Makes the button visible first, then calls two overloads, told apart by type: one for
        // the goal, one for the progress.
        view.SetVisible(true);
        view.Show(goal);
        view.Show(progress);
    }
}
