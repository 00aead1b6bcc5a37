using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Keeps a copy of the save with the store. Each copy has a number; the device remembers that of the last one it sent or took over. A
/// start takes over a copy with a higher number.
/// </summary>
public static class SocialController
{
    private const string _defaultFileName = "RaraRazor";

    /// <summary>The save holds the number too: without it a device that has lost its settings would take an older copy for a newer one.</summary>
    internal const string SavedCounterID = "CloudSaveCounter";

    /// <summary>How many files the copy holds.</summary>
    private const string FilesKey = "CloudSaveFiles";

    /// <summary>Set when progress was reset without the store, which must not bring it back.</summary>
    private const string DeletionKey = "CloudSaveDeletionDue";

    /// <summary>What comes before the number in the description of a copy.</summary>
    private const string Mark = "Save#";

    /// <summary>Milliseconds for each answer of the store; the game waits for its start.</summary>
    private const int Patience = 10_000;

    /// <summary>Known once the player has signed in.</summary>
    private static IGamesServices? _savedGames;

    private static SavedGame? _currentSave;

    static SocialController() => Host.AddReset(nameof(SocialController), static () =>
    {
        CloudSaveInProcess = false;
        Authenticate = false;
        RestoreCloudSaveInProgress = false;
        _savedGames = null;
        _currentSave = null;
    });

    /// <summary>A copy is being sent, or the copies are being deleted; only one of them at a time.</summary>
    public static bool CloudSaveInProcess { get; private set; }

    /// <summary>The player has signed in.</summary>
    public static bool Authenticate { get; private set; }

    /// <summary>The save files may still change, and must not be read yet.</summary>
    public static bool RestoreCloudSaveInProgress { get; private set; }

    /// <summary>The number of the next copy.</summary>
    internal static int NextNumber => Counter + 1;

    private static int Counter
    {
        get => Preferences.GetInt(SavedCounterID);
        set
        {
            Preferences.Set(SavedCounterID, value);
            Preferences.Set(FilesKey, SaveDamage.CountFiles());
            Preferences.Flush();
        }
    }

    /// <summary>Sends a copy, unless another is on its way. The next one holds everything again.</summary>
    public static void SaveOnCloud(byte[] data)
    {
        if (CheatsController.IsSaveLoaderActive)
        {
            Journal.Error("SAVE LOADER IS ACTIVATED. CLOUD SAVE ABORTED");
            return;
        }
        if (_savedGames is null || CloudSaveInProcess)
        {
            string client = _savedGames is null ? "null" : "not null";
            Journal.Milestone($"CLOUD SAVE CANCELED. Save in process {CloudSaveInProcess}; Interface is {client}");
            return;
        }
        Host.LetFinish(Work(() => Commit(data)));
    }

    /// <summary>Deletes all copies. Without the store this is made up for at the next sign-in.</summary>
    public static void DeleteCloudSaves(Action? onSuccess)
    {
        if (CloudSaveInProcess) return;
        if (_savedGames is not null && Authenticate)
        {
            Host.LetFinish(Work(() => Delete(onSuccess)));
            return;
        }
        Journal.Error("CLOUD SAVE NOT DELETED");
        Preferences.Set(DeletionKey, 1);
        Counter = 0;
        onSuccess?.Invoke();
    }

    public static void ShowSaveUI() => Platform.GamesServices.ShowSelection("Saved Game UI", 10, canCreate: false, canDelete: true);

    private static async Task<bool> Open(string name)
    {
        var (status, game) = await InTime(_savedGames!.Open(name));
        if (status == ServiceStatus.Success) _currentSave = game;
        else Journal.Error($"Error on open save: {status}");
        return status == ServiceStatus.Success;
    }

    private static async Task Commit(byte[] data)
    {
        if (_currentSave is not { IsOpen: true } && !await Open(_defaultFileName)) return;
        int number = NextNumber;
        var (status, _) = await InTime(_savedGames!.Commit(_currentSave!, $"{Mark}{number}", data));
        if (status == ServiceStatus.Success)
        {
            Journal.Milestone($"GAME SAVED: {number}");
            Preferences.Delete(DeletionKey);
            Counter = number;
        }
        else
        {
            Journal.Error($"Error on save game: {status}");
        }
    }

    private static async Task Delete(Action? onSuccess)
    {
        var (status, games) = await InTime(_savedGames!.FetchSavedGames());
        if (status != ServiceStatus.Success)
        {
            Journal.Error($"Error cloud saves fetch: {status}");
            return;
        }
        DeleteAll(games!);
        Journal.Milestone("CLOUD SAVE SUCCESSFULLY DELETED");
        onSuccess?.Invoke();
    }

    private static void DeleteAll(IReadOnlyList<SavedGame> games)
    {
        foreach (var game in games) _savedGames!.Delete(game);
        _currentSave = null;
        Preferences.Delete(DeletionKey);
        Counter = 0;
    }

    private static async Task Work(Func<Task> operation)
    {
        CloudSaveInProcess = true;
        try
        {
            await operation();
        }
        finally
        {
            CloudSaveInProcess = false;
        }
    }

    private static async Task<ServiceAnswer<T>> InTime<T>(Task<ServiceAnswer<T>> answer) where T : class =>
        await Task.WhenAny(answer, Host.Delay(Patience)) == answer ? await answer : new ServiceAnswer<T>(ServiceStatus.TimedOut);

    // ---------- the start, before anything of the save is read ----------

    /// <summary>Signs in, and takes over a newer copy of the save.</summary>
    public static async void Init()
    {
        if (CheatsController.IsSaveLoaderActive)
        {
            Journal.Error("SAVE LOADER IS ACTIVATED. LOGIN ABORTED");
            return;
        }
        RestoreCloudSaveInProgress = true;
        try
        {
            FindSave();
            if (await SignIn()) await Restore();
        }
        finally
        {
            RestoreCloudSaveInProgress = false;
        }
    }

    /// <summary>Looks for what is lost: the whole save, a part of it, or only the number of its copy.</summary>
    private static void FindSave()
    {
        SaveDamage.Check();
        if (Counter > 0 && SaveDamage.CountFiles() < Preferences.GetInt(FilesKey, 1)) SaveDamage.NoteLoss();
        if (!Preferences.Has(SavedCounterID) && new SaveSystem().GetContainer<int>() is var saved && saved.Exist(SavedCounterID))
            Counter = saved.GetValue(SavedCounterID);
    }

    private static async Task<bool> SignIn()
    {
        var (status, player) = await InTime(Platform.GamesServices.SignIn());
        Authenticate = status == ServiceStatus.Success;
        string line = $"////////////  LOGGED IN {status} {player?.Id} {player?.Name}";
        if (Authenticate) Journal.Milestone(line);
        else Journal.Error(line);
        if (Authenticate) _savedGames = Platform.GamesServices;
        return Authenticate;
    }

    private static async Task Restore()
    {
        if (await FindNewerCopy() is not var (copy, number)) return;
        var (status, data) = await InTime(_savedGames!.Read(copy));
        if (status != ServiceStatus.Success || data is not { Length: > 0 })
        {
            Journal.Error($"Cant read binary save data: {status}");
            if (status == ServiceStatus.Success) SaveDamage.Settle();
            return;
        }
        try
        {
            SaveSystem.SaveUnzipAndUnbox(data, SaveSystem.Folder, withZip: data is [0x1F, 0x8B, ..]);
        }
        catch (Exception error)
        {
            Journal.Error($"The save from the cloud is damaged, so the one on this device stays: {error.Message}");
            if (error is InvalidDataException) SaveDamage.Settle();
            return;
        }
        Journal.Milestone("SAVE LOADED FROM CLOUD");
        Counter = number;
        SaveDamage.IsUntold = false;
        SaveDamage.Check();
        SaveDamage.Settle();
    }

    /// <summary>The store's copy and its number, when it is newer than the save of this device, or that save has lost a file.</summary>
    private static async Task<(SavedGame Copy, int Number)?> FindNewerCopy()
    {
        if (await FetchSavedGames() is not { } games) return null;
        if (Preferences.Has(DeletionKey))
        {
            DeleteAll(games);
            return NoCopy();
        }
        if (games.Count == 0) return NoCopy();
        var first = games[0];
        Journal.Milestone($"SAVED NAME: {first.Name}, DATE: {first.LastModified}, DESCRIPTION: {first.Description}");
        if (!await Open(first.Name)) return null;

        string description = _currentSave!.Description;
        if (description.Length == 0) return NoCopy();
        if (!description.Contains('#', StringComparison.Ordinal)) return (_currentSave, 0);
        if (!int.TryParse(description.Split('#')[1], CultureInfo.InvariantCulture, out int number))
        {
            Journal.Error($"The copy \"{description}\" has no number and stays where it is.");
            return NoCopy();
        }
        Journal.Milestone($"SAVE CLOUD NUMBER: {number}, INNER SAVE NUMBER: {Counter}");
        return Counter < number || SaveDamage.AwaitsCloudCopy ? (_currentSave, number) : null;
    }

    private static (SavedGame, int)? NoCopy()
    {
        SaveDamage.Settle();
        return null;
    }

    /// <summary>Null when the store does not answer.</summary>
    private static async Task<IReadOnlyList<SavedGame>?> FetchSavedGames()
    {
        var (status, games) = await InTime(_savedGames!.FetchSavedGames());
        if (status != ServiceStatus.Success) Journal.Error($"The store does not tell the saved games: {status}");
        else if (games is not { Count: > 0 }) Journal.Milestone($"List of saved games is empty {games is null}");
        else Journal.Milestone($"SAVED COUNT: {games.Count}");
        return status == ServiceStatus.Success ? games ?? [] : null;
    }
}
