using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Owns the save of a scene: hands it to the controllers, and sends a copy to the cloud every 90 seconds and when asked.</summary>
public sealed class DataBaseController : IDataBase, IDisposable, ILateInit, ICloudSave, ITick
{
    /// <summary>Seconds between two copies.</summary>
    private const float TimerMaxValue = 90;

    private readonly SaveSystem _db = new();

    [Inject] private IDatabaseUser[] _consumers = [];
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private ITutorialBehaviour? _tutorialBehaviour = null;
    private double _timer;

    public DataBaseController(CityEventType currentCityEvent)
    {
        CurrentCityEvent = currentCityEvent;
        var version = new DbValue<int>(this, "version", 0, SaveType.CityDependent);
        int gameVersion = int.Parse(Host.Version.Replace(".", "", StringComparison.Ordinal), CultureInfo.InvariantCulture);
        Journal.Milestone($"Game version: {gameVersion}\nDatabase version: {version.Value}");
        version.Save(gameVersion);
    }

    public CityEventType CurrentCityEvent { get; }

    /// <summary>A copy was asked for, and waits until every controller has saved.</summary>
    public bool IsCloudCopyDue { get; private set; }

    public ISaveContainer<T> GetContainer<T>() => _db.GetContainer<T>();

    public T GetValue<T>(string key, T defaultValue, SaveType saveType) => new DbValue<T>(this, key, defaultValue, saveType).Value;

    public void SpreadDataBase()
    {
        foreach (var consumer in _consumers) consumer.AcquireDatabase(this);
    }

    /// <inheritdoc cref="SaveSystem.WriteTogether"/>
    public void WriteTogether(Action work) => _db.WriteTogether(work);

    /// <inheritdoc cref="SaveSystem.StopWriting"/>
    public void StopWriting() => _db.StopWriting();

    public void Wipe()
    {
        IsCloudCopyDue = false;
        _db.Wipe();
    }

    public void Flush() => SaveStep.Flush();

    public void Dispose() => _db.Dispose();

    public void LateInit() => _cheats.RegisterTab(new CheatTab("CLOUD SAVE",
        new ButtonCheatItem("Save now", SaveOnCloud, new Colour(0, 0, 255)),
        new ButtonCheatItem("Open Save UI", SocialController.ShowSaveUI, new Colour(0, 0, 255))));

    public void Tick()
    {
        _timer += Clock.Delta;
        if (_timer > TimerMaxValue) IsCloudCopyDue = true;
    }

    /// <summary>The copy is packed within a second, between operations, or when the scene ends.</summary>
    public void SaveOnCloud()
    {
        if (!EntryPoint.GameLoaded) return;
        IsCloudCopyDue = true;
        AutoSaver.SaveSoon();
    }

    /// <summary>Sends what is saved now. A new game before its first sale, or a crippled save, must not replace a good copy.</summary>
    public void SendToCloud()
    {
        IsCloudCopyDue = false;
        _timer = 0;
        if (SaveWriter.IsFailing || SaveDamage.AwaitsCloudCopy) return;
        if (_tutorialBehaviour?.IsTutorialStepCompleted(TutorialStep.OrdersClaimReward) == false)
        {
            Journal.Milestone("SAVE ON CLOUD DISABLED BY TUTORIAL");
            return;
        }
        Journal.Milestone("SAVE ON CLOUD");
        if (SocialController.Authenticate)
            new DbValue<int>(this, SocialController.SavedCounterID, 0, SaveType.CityIndependent).Save(SocialController.NextNumber);
        SocialController.SaveOnCloud(GetSaveZippedBytes());
    }

    public void DeleteCloudSaves(Action? onSuccess) => SocialController.DeleteCloudSaves(onSuccess);

    public byte[] GetSaveZippedBytes()
    {
        _db.SaveAll();
        return _db.SaveBoxAndZip();
    }
}
