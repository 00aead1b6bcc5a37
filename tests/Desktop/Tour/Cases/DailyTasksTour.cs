using System.Numerics;
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The tutor shows the tasks of the day; the player claims the first, whose points bring a reward of the week.</summary>
public sealed class DailyTasksTour() : LessonTourCase(typeof(DailyTaskWindow))
{
    private const string Window = nameof(DailyTaskWindow);

    protected override GameSetup Setup => new GameSetup { Tier = 3 }
        .Switch("0.9", static row => row.A1 = true)
        .Sheet<DailyTaskData>(static row => row.Tasks[0].Levels = 0)
        .Saved("MG_weekPointsClaimed", 28);

    protected override Vector2 Shape => RealGame.Wide;

    /// <summary>The lesson counts as had once it begins, so it must not begin before the real game does.</summary>
    protected override void Prepare(GameDriver game) =>
        new DbValue<bool>(game.Get<IDataBase>(), $"tutorialFinished.{TutorialStep.DailyTasksMeetStep}", false, SaveType.CityIndependent).Reset();

    protected override void Play()
    {
        Attend(TutorialStep.DailyTasksMeetStep);

        Game.Click($"{Window}/claim");
        Game.See($"{Window}/DailyTaskWeekRewardItem/claimed");
        Game.Picture("paid");
        Game.SitOut("the rewards to pass", () => !Game.Ask(static () => QuietMoment.IsRewardShowing));
        Close<DailyTaskWindow>();
        Visit<DailyTaskWindow>(nameof(ActivateDailyPanelButton));
    }
}
