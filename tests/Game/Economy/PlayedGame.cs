using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>A whole game, played from outside, whose factory earns a fixed income.</summary>
internal sealed class PlayedGame : IDisposable
{
    private readonly DirectoryInfo _moment = Directory.CreateTempSubdirectory("velmora-moment-");
    private bool _isLeftAlone;

    public PlayedGame(HostOptions? options = null)
    {
        Host = new TestHost(options, () =>
        {
            GameScenes.Register();
            FinishedLessons.InEveryScene();
            Scenes.SceneLoaded += (_, _) => Prepare();
        })
        {
            AfterFrame = () =>
            {
                if (!_isLeftAlone) Presence.Touch();
            },
        };
        Start();
    }

    public TestHost Host { get; }

    /// <summary>Of a minute.</summary>
    public double Income { get; set; } = 480;

    /// <summary>Called when the factory is given up for a new tier, before any controller forgets it.</summary>
    public Action? OnReset { get; set; }

    public PlayedDialog Dialog { get; private set; } = null!;

    public Controllers Game { get; private set; } = null!;

    public double Money => Game.Soft.SoftCurrBalance;

    /// <summary>The process begins, knows the time before its first scene, and plays until a reward would have been offered.</summary>
    public void Start()
    {
        GameTime.TrySyncTime(10);
        Host.StepUntil(static () => GameTime.TimeSynced);
        Host.Load(LoadCanvas.MainSceneName);
        Host.Pass(2);
    }

    /// <summary>The process ends without a word, and is started again after some time.</summary>
    public void Kill(double seconds = 0)
    {
        Host.Restart();
        Host.Sleep(seconds);
        Start();
    }

    /// <summary>Remembers for <see cref="KillAtMoment"/> what is saved in the middle of a step: as a power cut may leave it.</summary>
    public void MarkMoment() => SaveSystem.SaveUnzipAndUnbox(new SaveSystem().SaveBoxAndZip(), _moment.FullName, withZip: true);

    /// <summary>The process ended when the moment was marked, and is started again.</summary>
    public void KillAtMoment()
    {
        Host.Restart();
        Directory.Delete(SaveSystem.Folder, recursive: true);
        Directory.Move(_moment.FullName, SaveSystem.Folder);
        Start();
    }

    /// <summary>The window is minimised for some time.</summary>
    public void Leave(double seconds)
    {
        Host.Hide();
        Host.Sleep(seconds);
        Host.Show();
        Host.Pass(3);
    }

    /// <summary>The window stays open, untouched for some time; then the player is back, unless the game ends before.</summary>
    public void LeaveOpen(double seconds)
    {
        // The longest that is no sleep of the machine.
        const double Frame = 4;
        _isLeftAlone = true;
        Host.Step((int)(seconds / Frame), Frame);
        _isLeftAlone = false;
    }

    public void Dispose()
    {
        Host.Dispose();
        if (_moment.Exists) _moment.Delete(recursive: true);
    }

    private void Prepare()
    {
        EntryPoint.DirectCreate<Factory>(this);
        Dialog = new PlayedDialog(Host);
        Game = EntryPoint.DirectInject<Controllers>();
    }

    /// <summary>What tests ask for.</summary>
    internal sealed class Controllers
    {
        [Inject] public ISoftCurrency Soft { get; private set; } = null!;
        [Inject] public IHardCurrency Hard { get; private set; } = null!;
        [Inject] public IGameSaver Saver { get; private set; } = null!;
        [Inject] public IMedalCurrency Medals { get; private set; } = null!;
        [Inject] public IPrestige Prestige { get; private set; } = null!;
        [Inject] public IWelcomeReward Reward { get; private set; } = null!;
        [Inject] public IOfflineManagerOffer Manager { get; private set; } = null!;
    }

    private sealed class Factory(PlayedGame game) : IGetProductionIncome, ISavable
    {
        public double ProductionIncome => game.Income;
        public double ProductionIncomeWithoutSpeedMod => game.Income;

        public void Save() { }

        public void Reset() => game.OnReset?.Invoke();
    }
}
