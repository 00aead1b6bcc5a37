namespace Velmora.Game.Tests;

/// <summary>The tasks of the sheet in the real cities of events.</summary>
public sealed class CityTaskTests
{
    private const string Primary = nameof(TasksWindowView);

    [Theory]
    [InlineData(CityEventType.Space)]
    [InlineData(CityEventType.Sky)]
    [InlineData(CityEventType.Asia)]
    [InlineData(CityEventType.Water)]
    public void Every_task_names_something_of_its_city_and_pays_there(CityEventType city)
    {
        var (cheats, boxes, dice) = (new StandIn<IAddCheatTab>(), ShopPlay.UnseenBoxes(), new StandIn<IDiceGame>());
        boxes.Instead(static it => it.Open("", default, null, false));
        using var game = new GameDriver(new GameSetup { City = city }.Replace(cheats).Replace(dice).Replace(boxes));
        game.Settle();
        var data = game.Tables<TaskDataContainer>();
        var seen = new List<TaskEntity>();
        while (game.Get<ITaskBehaviour>().GetAllTasks().OfType<TaskEntity>().ToArray() is [_, ..] group)
        {
            Assert.DoesNotContain(game.Texts(Primary), static text => text.Contains(".tasks") || text.Contains(".builds") || text.Contains('{'));
            cheats.Press("Tasks", "Complete All");
            foreach (var task in group) game.Get<ITask>().HandleTaskRewardClaim(task);
            game.Find($"{Primary}/dice").Get<Velmora.Engine.Button>()!.Clicked.Raise();
            seen.AddRange(group);
        }

        Assert.Equal(data.EventTasks.Length, seen.Count);
        Assert.Equal(seen.Count / 3 * 2, dice.Collected());
        Assert.DoesNotContain(seen, static task => TaskWords.GoalOf(task).Icon == "sign/look" || TaskWords.GoalOf(task).Reward.Contains("unknown"));
        Assert.DoesNotContain(seen,
            task => task.TaskType is TaskType.Increase or TaskType.Buy && !task.IsAbout("Field") && !data.Buildings.ContainsKey(task.Obj));
        foreach (string box in seen.Select(static task => task.RewardType).Where(static kind => kind.Contains("Lootbox")).Distinct())
            Assert.Contains(game.Get<ILootboxes>().Generate(box, LootboxActionBy.free).Loot,
                loot => loot.Key.EndsWith($".Manager.{city}", StringComparison.Ordinal));
    }

    [Fact]
    public void A_working_city_sends_every_report_that_its_tasks_wait_for_and_their_hints_lead_somewhere()
    {
        var tasks = new StandIn<ITaskBehaviour>();
        using var game = new GameDriver(new GameSetup { City = CityEventType.Water, Money = 1e7 }.Replace(tasks));
        var player = new AutoPlayer(game);
        player.Play(minutes: 5);
        game.Settle();

        string[] reported = [.. tasks.Calls(it => it.ProcessActiveTaskChange(default, default, "", 0))
            .Select(static call => string.Join(' ', call[..3]))];
        var counted = game.Tables<TaskDataContainer>().EventTasks.Where(static row => row.MainAction is not ("Increase" or "Buy" or "Hire"));
        Assert.Empty(counted.Select(static row => $"{row.MainAction} {row.Progression} {row.Object}".Replace("Event", "Water")).Except(reported));

        var ahead = game.Tables<TaskDataContainer>().EventTasks.Select(row => game.Get<ITaskInfo>().GetTaskEntityById(row.TaskNumber))
            .OfType<TaskEntity>();
        foreach (var task in ahead.Where(static task => task.HasHint && !task.IsAbout("truck")).DistinctBy(static task => (task.TaskType, task.Obj)))
        {
            game.Get<ITask>().HandleTaskHint(task);
            game.Skip(1);
            Assert.True(game.Window is not null, $"{task.TaskType} {task.Obj} leads nowhere");
            game.CloseWindows();
        }
    }
}
