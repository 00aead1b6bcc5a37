/*
 * Handles the store at start-up: signing in, choosing a saved game and unpacking it over the save
 * folder. Init runs SignIn and then Restore, and RestoreCloudSaveInProgress stays set for the
 * whole chain. SignIn fills _savedGames, on which all later steps rely. FindNewerCopy answers null
 * to leave the device's save alone. Answers awaited here go through InTime, so a silent store ends
 * in a timeout.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The part that runs once, before anything of the save is read.</summary>
public static partial class SocialController
{
    /// <summary>Signs in, and takes over a newer copy of the save.</summary>
    public static async void Init()
    {
        if (CheatsController.IsSaveLoaderActive)
        {
            Journal.Error("SAVE LOADER IS ACTIVATED. LOGIN ABORTED");
            return;
        }
        // Set before the first await, so it already holds when Init returns to its caller. The
        // finally block clears it even when a step throws.
        RestoreCloudSaveInProgress = true;
        try
        {
            if (await SignIn()) await Restore();
        }
        finally
        {
            RestoreCloudSaveInProgress = false;
        }
    }

    private static async Task<bool> SignIn()
    {
        var (status, player) = await InTime(Platform.GamesServices.SignIn());
        Journal.Error($"////////////  LOGGED IN {status} {player?.Id} {player?.Name}");
        Authenticate = status == ServiceStatus.Success;
        if (Authenticate) _savedGames = Platform.GamesServices;
        _onAuthenticated?.Invoke(Authenticate);
        return Authenticate;
    }

    private static async Task Restore()
    {
        if (await FindNewerCopy() is not var (copy, number)) return;
        var (status, data) = await InTime(_savedGames!.Read(copy));
        if (status != ServiceStatus.Success || data is not { Length: > 0 })
        {
            Journal.Error($"Cant read binary save data: {status}");
            return;
        }
        try
        {
            // 1F 8B opens a gzip stream, so a copy that starts otherwise is unpacked without
            // unzipping.
            SaveSystem.SaveUnzipAndUnbox(data, SaveSystem.Folder, withZip: data is [0x1F, 0x8B, ..]);
        }
        catch (Exception error)
        {
            Journal.Error($"The save from the cloud is damaged, so the one on this device stays: {error.Message}");
            return;
        }
        Journal.Error("SAVE LOADED FROM CLOUD");
        // Stored only after unpacking has succeeded. Any earlier, a failed copy would no longer
        // count as newer at the next start.
        Counter = number;
    }

    /// <summary>The store's copy and its number, when it is newer than the save of this device.</summary>
    private static async Task<(SavedGame Copy, int Number)?> FindNewerCopy()
    {
        if (await FetchSavedGames() is not { } games) return null;
        // Checked before the numbers are compared: a reset sets Counter to 0, so a leftover copy
        // numbered 7 would look newer and bring the old progress back.
        if (Preferences.Has(DeletionKey))
        {
            DeleteAll(games);
            return null;
        }
        var first = games[0];
        Journal.Error($"SAVED NAME: {first.Name}, DATE: {first.LastModified}, DESCRIPTION: {first.Description}");
        if (!await Open(first.Name)) return null;

        string description = _currentSave!.Description;
        if (description.Length == 0) return null;
        // "Save#12" gives 12. A description without the mark is taken whatever Counter says, and
        // Counter then becomes 0.
        if (!description.Contains('#', StringComparison.Ordinal)) return (_currentSave, 0);
        if (!int.TryParse(description.Split('#')[1], CultureInfo.InvariantCulture, out int number))
        {
            Journal.Error($"The copy \"{description}\" has no number and stays where it is.");
            return null;
        }
        Journal.Error($"SAVE CLOUD NUMBER: {number}, INNER SAVE NUMBER: {Counter}");
        // With Counter at 5, copy 6 is taken, while copy 5 is the one this device last sent or
        // took over.
        return Counter < number ? (_currentSave, number) : null;
    }

    /// <summary>Null when there are none.</summary>
    private static async Task<IReadOnlyList<SavedGame>?> FetchSavedGames()
    {
        var (status, games) = await InTime(_savedGames!.FetchSavedGames());
        if (status != ServiceStatus.Success) Journal.Error($"The store does not tell the saved games: {status}");
        else if (games is not { Count: > 0 }) Journal.Error($"List of saved games is empty {games is null}");
        else Journal.Error($"SAVED COUNT: {games.Count}");
        return games is { Count: > 0 } ? games : null;
    }
}
