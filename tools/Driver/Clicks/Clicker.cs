using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>A player without a plan or patience, who has only pointer and keys, and what can happen to a window and its machine.</summary>
internal sealed class Clicker
{
    private const double Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    private static readonly Key[] Keys = Enum.GetValues<Key>()[1..^1];
    private static readonly string[] Words = ["a", "Berry Baron", " ", "<b>", "{0}", "Ünïcödé", "ベリー", "😀", "12345678901234567890123456789"];
    private static readonly (int Width, int Height)[] Shapes =
        [(540, 960), (1080, 1920), (270, 480), (480, 1040), (768, 1024), (1920, 1080), (3440, 1440)];
    private static readonly CurrentLanguage[] Languages = [.. Enum.GetValues<CurrentLanguage>().Except([CurrentLanguage.Default])];

    private readonly GameDriver _game;
    private readonly Random _chance;
    private readonly Targets _targets;
    private readonly Action<string> _note;

    /// <summary>Each as often as it is to come in ten thousand.</summary>
    private readonly Action[] _acts;

    /// <param name="note">Is told of every act before it is done.</param>
    public Clicker(GameDriver game, Random chance, Action<string> note)
    {
        (_game, _chance, _note) = (game, chance, note);
        _targets = new Targets(chance);
        (Action Act, int Times)[] shares =
        [
            (Click, 6805), (ClickTwice, 600), (ClickInAFreeze, 500), (ClickTwoAtOnce, 200), (Hold, 200), (Drag, 500), (TurnWheel, 400),
            (Escape, 400), (PressKey, 150), (Type, 100),
            (Minimise, 13), (LookAway, 10), (Sleep, 3), (SetClock, 10), (ChangeLanguage, 20), (Reshape, 50), (UpsetAdverts, 35), (Kill, 3), (Quit, 1),
        ];
        _acts = [.. shares.SelectMany(static share => Enumerable.Repeat(share.Act, share.Times))];
    }

    private TestHost Device => _game.Host;

    /// <summary>Something is half done, so a break is worth more than at other times.</summary>
    private bool IsDelicateMoment =>
        !EntryPoint.GameLoaded || LoadCanvas.UsingLoadingScreen || ViewHolder.AdActive
            || _game.Get<ITutorialBehaviour>().CurrentStep != TutorialStep.None;

    public void LookAround() => _targets.LookAround();

    /// <summary>One act. The next one mostly follows at once, while everything still moves.</summary>
    public void Act()
    {
        const int ActsForAMishap = 150;
        if (IsDelicateMoment && _chance.Next(ActsForAMishap) == 0) OneOf<Action>([Kill, Minimise, Minimise, MinimiseBriefly, Sleep, SetClock])();
        else OneOf(_acts)();
        int patience = _chance.Next(100);
        if (patience < (ViewHolder.AdActive ? 30 : 1)) _game.Skip(ViewHolder.AdActive ? 6 : 2);
        else if (patience < 20 || _targets.FoundNothing) Device.Step(1, _chance.NextDouble() * Clock.LongestFrame);
    }

    // ---------- pointer and keys ----------

    private void Click() => Device.Click(Aim("click"));

    private void ClickTwice()
    {
        var point = Aim("click twice");
        Device.Click(point);
        Device.Click(point);
    }

    /// <summary>The machine is busy, and tells of these clicks all at once.</summary>
    private void ClickInAFreeze()
    {
        for (int clicks = _chance.Next(1, 4); clicks > 0; clicks--)
        {
            var point = Aim("click in a freeze");
            InputFeed.Press(point);
            InputFeed.Release(point);
        }
        Device.Step(1, Clock.LongestFrame);
    }

    private void ClickTwoAtOnce()
    {
        var (one, other) = (Aim("one finger"), Aim("and another"));
        InputFeed.Press(one);
        Device.Press(other, touch: 1);
        InputFeed.Release(one);
        Device.Release(other, touch: 1);
    }

    /// <summary>Now and then something else happens meanwhile.</summary>
    private void Hold()
    {
        var point = Aim("hold");
        Device.Press(point);
        _game.Skip(_chance.NextDouble());
        if (_chance.Next(4) == 0) OneOf<Action>([Escape, Escape, TurnWheel, Reshape, MinimiseBriefly])();
        Device.Step(2, Clock.LongestFrame);
        Device.Release(point);
    }

    private void Drag()
    {
        var (from, to) = (Aim("drag"), _targets.Anywhere().Point);
        Device.Drag(from, Vector2.Lerp(from, to, _chance.NextSingle() * 1.5f), frames: 2);
    }

    private void TurnWheel()
    {
        int notches = _chance.Next(-8, 9);
        Device.Wheel(Aim($"wheel by {notches}"), notches);
    }

    private void Escape() => Device.Press(Noted("key", Key.Escape));

    private void PressKey() => Device.Press(Noted("key", OneOf(Keys)));

    private void Type() => Device.Type(Noted("type", OneOf(Words)));

    // ---------- window and machine ----------

    private void Minimise() => Minimise(Absence());

    private void MinimiseBriefly() => Minimise(1);

    private void Minimise(double seconds)
    {
        _note($"minimise for {seconds} s");
        Device.Hide();
        Device.Sleep(seconds);
        Device.Show();
    }

    /// <summary>The window stays open; whatever comes next is the touch that brings the player back.</summary>
    private void LookAway()
    {
        const double LongFrame = 4;
        _game.IsLeftAlone = true;
        Device.Step((int)(Noted("seconds without a touch:", Math.Ceiling(_chance.NextDouble() * Hour)) / LongFrame), LongFrame);
        _game.IsLeftAlone = false;
    }

    private void Sleep()
    {
        Device.Sleep(Noted("seconds of sleep:", Absence()));
        Device.Step();
    }

    private void SetClock()
    {
        double seconds = OneOf([Minute, Hour, Hour, Day, 3 * Day, 400 * Day]) * _chance.NextDouble() * OneOf([-1, 1]);
        Device.DeviceTime = Device.DeviceTime.AddSeconds(Noted("seconds added to the clock:", Math.Round(seconds)));
        Device.Step();
    }

    private void ChangeLanguage()
    {
        LocalizationController.SetCurrentLanguage(Noted("language", OneOf(Languages)));
        Device.Step();
    }

    private void Reshape()
    {
        var (width, height) = Noted("window of", OneOf(Shapes));
        Screen.SetPixels(width, height);
        Device.Step();
    }

    private void UpsetAdverts()
    {
        var mood = _chance.Next(2) == 0 ? LocalAdMediation.Mood.Fine : OneOf(Enum.GetValues<LocalAdMediation.Mood>());
        ((LocalAdMediation)Platform.AdMediation).Today = Noted("adverts are", mood);
        Device.Step();
    }

    private void Kill()
    {
        _game.Kill(Noted("kill; seconds until the start:", Absence()));
        LookAround();
    }

    private void Quit()
    {
        _game.Restart(Noted("quit; seconds until the start:", Absence()));
        LookAround();
    }

    /// <summary>Mostly short.</summary>
    private double Absence() => Math.Ceiling(OneOf([5, 5, 30, 30, Minute, Minute, 10 * Minute, Hour, 10 * Hour, 2 * Day]) * _chance.NextDouble());

    private Vector2 Aim(string act) => Noted(act, _targets.Next()).Point;

    private T Noted<T>(string act, T detail)
    {
        _note($"{act} {detail}");
        return detail;
    }

    private T OneOf<T>(ReadOnlySpan<T> choices) => choices[_chance.Next(choices.Length)];
}
