using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>One game, clicked at random in stretches with a <see cref="Checkup"/> after each. The same stage and seed give the same round.</summary>
public sealed class ClickRound(ClickStage stage, int seed)
{
    private const int ShortestStretch = 20, LongestStretch = 500;

    /// <summary>Seconds in which much can happen.</summary>
    private const double SlowestAnswer = 10;

    /// <summary>What the journal says of the adverts that are made to fail, or are asked for too early.</summary>
    private static readonly string[] MissingAdvert = ["Failed to load rewarded ad", "Fail simple", "The advert service has not started yet"];

    private readonly Random _chance = new(seed);
    private readonly Queue<string> _lastActs = [];

    /// <summary>How many of the last acts a failure tells.</summary>
    public int Memory { get; init; } = 25;

    /// <summary>Every switch of the sheets is on or off by chance, and stays so for the whole round.</summary>
    public bool ThrowsSwitches { get; init; }

    /// <summary>Those of the checkups are not counted.</summary>
    public int Acts { get; private set; }

    /// <summary>The classes of the windows that were open, and the lessons that ran.</summary>
    public HashSet<string> Seen { get; } = [];

    /// <summary>Fails on every error in the journal, and when the game no longer answers.</summary>
    public void Play(int acts)
    {
        try
        {
            var setup = stage.Setup(new HostOptions { Seed = seed }).AnswerWithin(SlowestAnswer);
            foreach (string words in MissingAdvert) setup.ExpectError(words);
            if (ThrowsSwitches) setup.Data(ThrowSwitches);
            using var game = new GameDriver(setup);
            stage.Prepare?.Invoke(game);
            var (clicker, checkup) = (new Clicker(game, _chance, Note), new Checkup(game, Note));
            while (Acts < acts)
            {
                PlayStretch(game, clicker, Math.Min(acts, Acts + _chance.Next(ShortestStretch, LongestStretch)));
                if (checkup.Run() && !HasCompany(game)) GoBack(game, setup.City);
            }
        }
        catch (Exception fault)
        {
            throw new InvalidOperationException(
                $"Stage {stage.Name}, seed {seed}, act {Acts}. The last acts:\n  {string.Join("\n  ", _lastActs)}", fault);
        }
    }

    private void ThrowSwitches(GameData data)
    {
        var throws = new Random(seed);
        foreach (var row in data.GetAll<ABTestData>())
            foreach (var column in typeof(ABTestData).GetFields())
                if (column.FieldType == typeof(bool)) column.SetValue(row, throws.Next(2) == 0);
    }

    private void PlayStretch(GameDriver game, Clicker clicker, int end)
    {
        clicker.LookAround();
        for (; Acts < end; Acts++)
        {
            clicker.Act();
            if (ViewHolder.CurrentPanel is { } window) Seen.Add(window.GetType().Name);
            if (EntryPoint.IsPlaying) Seen.Add(game.Get<ITutorialBehaviour>().CurrentStep.ToString());
        }
    }

    /// <summary>Lessons, questions and offers wait until rewards are taken and the hand is at rest. Answers whether one has come.</summary>
    private bool HasCompany(GameDriver game)
    {
        const double Rest = 12;
        Note("take rewards, and rest");
        foreach (var reward in Sight.FindAll($"{nameof(TaskIconButton)}/claim").ToArray()) game.Host.Click(reward);
        ShopController.EndPause();
        game.Skip(Rest);
        return game.Window is not null || game.Get<ITutorialBehaviour>().CurrentStep != TutorialStep.None;
    }

    /// <summary>By chance alone the player would seldom find back to what the stage is about.</summary>
    private void GoBack(GameDriver game, CityEventType city)
    {
        if (city != CityEventType.None && game.Get<ICityEvents>() is { InEventCity: false } && game.Sees(nameof(ActivateCityEventButton)))
        {
            Note("to the event");
            game.Host.Click(game.Find(nameof(ActivateCityEventButton)));
        }
        else if (stage.Entrance is { } name && Sight.Find(name) is { } entrance)
        {
            Note($"click {name}");
            game.Host.Click(entrance);
        }
    }

    private void Note(string act)
    {
        string window = ViewHolder.CurrentPanel is { } panel ? $"  [{panel.GetType().Name}]" : "";
        _lastActs.Enqueue($"{Acts,6} {Clock.RealTime,8:0.00} s  {act}{window}");
        if (_lastActs.Count > Memory) _lastActs.Dequeue();
    }
}
