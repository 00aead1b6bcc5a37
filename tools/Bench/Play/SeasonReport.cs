/*
 * Plays from a fixed tier with offers on, and prints one line for each day of the device's clock.
 * Within a day it notes level, points and begun tasks before each minute of play, and the last
 * note is what gets printed. What the final minute before midnight brings is therefore counted for
 * the following day.
 */
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Engine.Desktop;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Lets the automatic player play a season of the pass, and prints what each day brought.</summary>
internal static class SeasonReport
{
    private const int FirstTier = 3;

    /// <summary>season [--days N] [--seed N] [--style NAME] [--hands person] [--sittings N]</summary>
    public static void Write(string[] words)
    {
        var given = new Arguments(words, "--days", "--seed", "--style", "--hands", "--sittings");
        var host = new HostOptions { Seed = given.Number("--seed", 1) };
        using var game = new GameDriver(new GameSetup { Tier = FirstTier, Offers = true, Host = host });
        var player = new AutoPlayer(game, Career.MannerOf(given));
        IBattlePass Pass() => game.Get<IBattlePass>();

        int days = given.Number("--days", Pass().Season.Data.DurationInDays);
        for (int day = 1, pointsBefore = 0; day <= days; day++)
        {
            var today = game.Host.DeviceTime.Date;
            var (level, points, tasks) = (0, 0, "");
            while (game.Host.DeviceTime.Date == today)
            {
                var season = Pass().Season;
                (level, points) = (season.Level, (season.Level - 1) * season.Data.LevelsPoints + season.Points);
                // Points restart with each level, so the finished levels are added: at 100 points
                // a level, level 3 with 40 points makes 240. The day's line shows the difference
                // to the day before.
                var begun = Pass().Tasks.Shown.Where(static task => task.CurrentNumberRepeat > 0);
                tasks = string.Join(", ", begun.Select(static task => $"{task.Type} {task.CurrentNumberRepeat}"));
                player.Play(minutes: 1);
            }
            Console.WriteLine($"Day {day}: tier {player.Tier}, level {level}, {points - pointsBefore} points; {tasks}");
            pointsBefore = points;
        }
    }
}
