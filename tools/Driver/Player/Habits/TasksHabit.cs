using Velmora.Game;
using TaskStatus = Velmora.Game.TaskStatus;

namespace Velmora.Driver;

/// <summary>Claims every task that is done, one a second, and hires the workers that a task asks for even where they do not pay.</summary>
public sealed class TasksHabit : PlayerHabit
{
    /// <summary>What the diary says before the number of a task.</summary>
    public const string Claim = "task ";

    /// <summary>In the city of an event, three tasks earn dice together.</summary>
    private const string GroupReward = $"{nameof(TasksWindowView)}/dice";

    /// <summary>Minutes of income that a task in a city is worth to the player.</summary>
    private const double WorthOfTask = 3;

    /// <summary>For so small a share of the player's money, whatever a task asks for is bought at home.</summary>
    private const double Trifle = .01;

    [Inject] private ITaskBehaviour _tasks = null!;
    [Inject] private ITask _claims = null!;
    [Inject] private IBrigadesController _brigades = null!;

    private bool IsGroupClaimed => _tasks.GetAllTasks().All(static task => task?.TaskStatus == TaskStatus.RewardClaimed);

    public override void Act()
    {
        if (IsAskedFor("Pickers") || IsAskedFor("Workers")) Hire(_brigades.PickersBrigades, _brigades.BuyPickers);
        if (IsAskedFor("Waterers")) Hire(_brigades.WateringManBrigades, _brigades.BuyWateringMan);
        if (IsGroupClaimed && Game.Window is null && Game.Sees(GroupReward) && Hands.TryAct()) Game.Click(GroupReward);
        if (_tasks.GetAllTasks().FirstOrDefault(static task => task?.TaskStatus == TaskStatus.Completed) is not { } done || !Hands.TryAct()) return;
        _claims.HandleTaskRewardClaim(done);
        Player.Diary.NoteFirst(Claim + done.TaskNumber);
    }

    /// <summary>
    /// For a task the player also buys what does not pay: at home once it is a trifle; in a city, where one open task holds up all others, once it is
    /// within reach.
    /// </summary>
    /// <param name="priceUpTo">What it costs to reach the task's number.</param>
    public bool Urges(string building, Progression progression, FactoryModel factory, Func<int, double> priceUpTo)
    {
        double most = Player.Manner.BuysOnlyForTasks ? double.PositiveInfinity
            : Player.City == CityEventType.None ? Trifle * Game.Purse.Money
            : Math.Max(Game.Purse.Money, WorthOfTask * factory.Income);
        var asking = _tasks.GetAllTasks().FirstOrDefault(task => task is { IsOpen: true } && task.Obj == building && AskedOf(task) == progression);
        return asking is not null && priceUpTo((int)asking.EndValue) <= most;
    }

    /// <summary>The factory's tasks for speed tell it by their type alone.</summary>
    private static Progression AskedOf(TaskEntity task) => task.TaskType == TaskType.Optimize ? Progression.Optimization : task.Progression;

    private bool IsAskedFor(string workers) =>
        _tasks.GetAllTasks().Any(task => task is { IsOpen: true, TaskType: TaskType.Hire } && task.Obj == workers);

    /// <summary>If there is money for it.</summary>
    private void Hire(IBrigade brigade, Action buy)
    {
        int before = brigade.Count;
        if (Hands.AreFree) buy();
        if (brigade.Count > before) Hands.Act();
    }
}
