namespace Velmora.Game;

/// <summary>Puts a task into words and pictures.</summary>
public static class TaskWords
{
    /// <summary>By the beginning of what a task is about; the first that fits.</summary>
    private static readonly (string Start, string Icon)[] Icons =
    [
        ("syrup", "production/tank"), ("Product0", "production/tank"), ("Furnace", "production/oven"), ("Product1", "production/oven"),
        ("Slicing", "production/slicer"), ("Product2", "production/slicer"),
        ("Tempering", "production/temperer"), ("Product3", "production/temperer"),
        ("Product", "warehouse/hall"), ("Orders", "warehouse/hall"), ("Workshop", "workshop/hall"), ("Location", "menu/prestige"),
        ("Field", "field/meadow"), ("Pick", "people/worker.orange"), ("Water", "field/can"),
        ("Workers", "people/worker.orange"), ("BerryTruck", "transport/truck.full"),
        ("buildmat1", "material/wood"), ("buildmat2", "material/bricks"), ("OfficeModule", "reward/module"), ("MiniGame", "ticket/minigame"),
        ("CardManagers", "rarity/epic.card"), ("Managers", "menu/managers"),
    ];

    public static TaskGoal GoalOf(TaskEntity task) => new(
        IconOf(task), DescriptionOf(task), string.Join(" ", task.Rewards.Select(static reward => RewardOf(reward.Kind, reward.Amount))),
        HasBar: task.TaskType != TaskType.MoveOn);

    private static string IconOf(TaskEntity task) => task.Progression == Progression.Workshop
        ? "workshop/hall"
        : task.TransportRow is { } row ? TransportingWindow.Rows.First(known => known.Tab == row).Icon
        : Reward.IconOf(task.Obj)
            ?? Array.Find(Icons, known => task.Obj.StartsWith(known.Start, StringComparison.OrdinalIgnoreCase)).Icon ?? "sign/look";

    private static string RewardOf(string kind, double amount)
    {
        var reward = Reward.Parse(kind);
        if (reward is MoneyReward) return Money.Soft(amount);
        return reward is WholeBlueprintReward || (amount == 1 && reward is BoxReward)
            ? Money.Icon(reward.Icon) : Money.Of(reward.Icon, Math.Round(amount));
    }

    private static Phrase DescriptionOf(TaskEntity task)
    {
        double goal = task.EndValue;
        return task.TaskType switch
        {
            TaskType.Increase when task.Progression == Progression.Optimization => Phrase.Of("lvlUp.optim.tasks", NameOf(task, ".builds"), goal),
            TaskType.Increase when task.IsAbout(".manager") => Phrase.Of("lvlUp.tasks", Phrase.Of(ManagerIds.NameKeyOf(task.Obj)), goal),
            TaskType.Increase when task.TransportRow is { } row => Phrase.Of("lvlUp.fleet.tasks", Phrase.Of($"{row}.equip"), goal),
            TaskType.Increase when task.IsAbout("officeModule") => Phrase.Of("Module.tasks", task.Obj.ExtractInt()),
            TaskType.Increase => Phrase.Of("lvlUp.tasks", NameOf(task, ".builds"), goal),
            TaskType.Optimize => Phrase.Of("lvlUp.optim.tasks", NameOf(task, ".builds"), goal),
            TaskType.Buy => Phrase.Of("purchase.tasks", NameOf(task, ".builds")),
            TaskType.Hire => Hiring(task),
            TaskType.Make => Orders(task),
            TaskType.Open => Phrase.Of(task.Obj == "Lootboxes" ? "lootboxes.tasks" : "open.lootboxes.tasks", goal),
            TaskType.Produce when task.Obj == "Product" => Phrase.Of("produce.event.tasks", goal),
            TaskType.Produce => Phrase.Of("produce.tasks", NameOf(task, ".tasks"), goal),
            TaskType.MoveOn => Phrase.Of("moveon.tasks", Phrase.Of($"prestige.name.{(int)goal}.prestige")),
            TaskType.Build => Phrase.Of("workshop.tasks", goal),
            TaskType.TreesPick => Phrase.Of("collect.trees.tasks", goal),
            TaskType.TreesWater => Phrase.Of("grow.trees.tasks", goal),
            TaskType.Collect => Collecting(task),
            TaskType.Sell => "sell.tasks",
            TaskType.Time => "time.tasks",
            TaskType.Transport => "transport.tasks",
            _ => "Minigame.tasks",
        };
    }

    private static Phrase Hiring(TaskEntity task) => task.Progression switch
    {
        _ when task.TransportRow is { } row => Phrase.Of($"{row}.tasks", task.EndValue),
        Progression.None when task.IsAbout("pickers") => Phrase.Of("hire.pickers.tasks", task.EndValue),
        Progression.None when task.IsAbout("waterers") => Phrase.Of("hire.waterers.tasks", task.EndValue),
        Progression.None or Progression.Managers => Phrase.Of("managers.tasks", task.EndValue, task.Obj.ExtractInt()),
        _ => Phrase.Of(SoftMoneyButton.CityEvent == CityEventType.None ? "hire.tasks" : "hire.pickers.tasks", task.EndValue),
    };

    /// <summary>Of the warehouse.</summary>
    public static Phrase Orders(double count) => count == 1 ? "one.order.tasks" : Phrase.Of("orders.tasks", count);

    private static Phrase Orders(TaskEntity task) => task.Progression switch
    {
        Progression.Client => Orders(task.EndValue),
        Progression.Workshop => Phrase.Of("condition.task", task.EndValue),
        Progression.None when !task.IsAbout("workshop") => Orders(task.EndValue),
        _ => Phrase.Of("orders.workshop.tasks", task.EndValue),
    };

    private static Phrase Collecting(TaskEntity task)
    {
        if (task.IsAbout("soft")) return Phrase.Of("collect.tasks", Phrase.Of("soft.tasks"), Utils.ShortPrice(task.EndValue));
        if (task.IsAbout("coinsManagers") || task.IsAbout("managerCoins")) return Phrase.Of("collect.tasks", Phrase.Of("token.tasks"), task.EndValue);
        return task.Progression == Progression.CardManagers
            ? Phrase.Of("card.tasks", task.EndValue)
            : Phrase.Of("buildmat.tasks", NameOf(task, ".name"), task.EndValue);
    }

    /// <summary>The machines of an event are called as those of the factory.</summary>
    private static Phrase NameOf(TaskEntity task, string ending) => task.Obj.Split('.')[0].ToLowerInvariant() + ending;
}
