using Velmora.Driver;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Lets the automatic player play a new game, and prints what each tier brought and how long it took.</summary>
internal sealed class PlayReport
{
    private readonly Career _career;
    private readonly HashSet<string> _known = [];
    private readonly bool _tellsAll;

    /// <summary>Listens to the player's diary from now on.</summary>
    public PlayReport(Career career, bool tellsAll)
    {
        (_career, _tellsAll) = (career, tellsAll);
        Player.Diary.Noted += Write;
    }

    private AutoPlayer Player => _career.Player;

    /// <summary>play [--to TIER] [--diary first|all], and the options of a <see cref="Career"/></summary>
    public static void Write(string[] words) => Follow(words, lastTier: 4, static career => career.PlayTier());

    /// <summary>Reports one tier after the other, however it is played.</summary>
    /// <param name="lastTier">Unless "--to" names another.</param>
    public static void Follow(string[] words, int lastTier, Action<Career> playTier)
    {
        var given = new Arguments(words, [.. Career.Options, "--to", "--diary"]);
        var ledger = new Ledger();
        using var career = new Career(given, ledger);
        var report = new PlayReport(career, tellsAll: given["--diary"] == "all");
        while (career.Player.Tier < career.Number("--to", lastTier)) playTier(career);
        report.WriteEnd(ledger);
    }

    private void WriteEnd(Ledger ledger)
    {
        ledger.Write();
        Console.WriteLine($"{Player.Played / 3600:0.0} hours of play on {Player.Days:0.0} days "
            + $"took {Environment.CpuUsage.TotalTime.TotalSeconds:0} s of the processor.");
    }

    private void Write(Diary.Entry entry)
    {
        if (entry.City != CityEventType.None) return;

        if (entry.What == PrestigeHabit.Move) WriteTier(entry);
        else if (_tellsAll || (_known.Add(entry.What) && !entry.What.EndsWith('+'))) Console.WriteLine($"  {entry.Minute,6:0.0}  {entry.What}");
    }

    private void WriteTier(Diary.Entry end)
    {
        double designed = Career.DesignedMinutes[end.Tier - 1];
        var widths = Player.Survey().Widths.Select(static stage => $"{stage.Key} {stage.Value:0.0}");
        Console.WriteLine(
            $"Tier {end.Tier}: {end.Minute:0} minutes, designed {designed} ({end.Minute / designed - 1:+0%;-0%}); left on day {end.Day:0.0}");
        Console.WriteLine($"  warehouse over 90 % full for {Player.Jams.Share:0.0%} of the time, "
            + $"without any room for at most {Player.Jams.LongestStand:0} s; no bush ripe for {Player.Jams.BareShare:0.0%}");
        Console.WriteLine($"  boxes a minute that the stages could handle: {string.Join(", ", widths)}");
        WriteTasks(end);
        HelpersReport.Write(Player);
    }

    /// <summary>A chain that has stuck shows as a long pause, and as tasks that are left beside the move to the next tier.</summary>
    private void WriteTasks(Diary.Entry end)
    {
        double[] claims = [.. Player.Diary.Entries
            .Where(entry => (entry.City, entry.Tier) == (end.City, end.Tier) && entry.What.StartsWith(TasksHabit.Claim, StringComparison.Ordinal))
            .Select(static entry => entry.Minute)];
        double pause = claims.Append(end.Minute).Zip(claims.Prepend(0), static (later, earlier) => later - earlier).Max();
        var left = _career.Game.Get<ITaskBehaviour>().GetAllTasks().OfType<TaskEntity>()
            .Select(static task => $"{task.TaskNumber} {task.TaskType} {task.Obj} {task.CurrentValue:g3}/{task.EndValue:g3}");
        Console.WriteLine($"  {claims.Length} tasks claimed, the longest pause {pause:0} minutes; left: {string.Join(", ", left)}");
        var advice = Player.Advice;
        Console.WriteLine(
            $"  no task named anything to buy for {advice.WithoutPurchase:0} minutes, and only the move was left for {advice.OnlyMove:0}");
    }
}
