/*
 * Copies the values of an old LiteDB file into the save, type by type. TakeOver guards the work
 * with two counters in the preferences and has SaveStaging run MigrateInto on a staging folder.
 * There the present save files are laid down first and the old rows written over them. The folder
 * takes the save's place only if nothing throws, so every step reports failure by an exception.
 */
using System.Reflection;
using LiteDB;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Takes over, once, what earlier versions of the game kept in one database.</summary>
internal static class LegacySave
{
    public const string migrateStartSaveConst = "StartMigrateFromLiteDB", migrateEndSaveConst = "EndMigrateFromLiteDB";
    private const int MostAttempts = 4;

    private static string LegacyFile => SaveSystem.InData("velmora.db");

    /// <summary>Until it has succeeded, and at four starts of the game at most. A failure leaves the save as it was.</summary>
    public static void TakeOver()
    {
        int attempts = Preferences.GetInt(migrateStartSaveConst);
        // With 4 attempts counted, a fifth start returns here.
        if (attempts >= MostAttempts || Preferences.GetInt(migrateEndSaveConst) >= 1) return;
        // Counted before the work, so an attempt that kills the process counts too.
        Remember(migrateStartSaveConst, attempts + 1);
        Journal.Milestone("MIGRATION OF THE OLD DATABASE BEGINS");
        try
        {
            if (File.Exists(LegacyFile)) SaveStaging.Replace(SaveSystem.Folder, MigrateInto);
        }
        catch (Exception error)
        {
            Journal.Error($"{LegacyFile} could not be taken over: {error}");
            return;
        }
        // Also reached when there is no old file, which ends the search for good.
        Remember(migrateEndSaveConst, 1);
        Journal.Milestone("MIGRATION OF THE OLD DATABASE ENDED");
    }

    /// <summary>What is in the save already stays, unless the old database knows better.</summary>
    private static void MigrateInto(string staging)
    {
        // Copied before the containers open, since each reads its file on creation; keys without
        // an old row thus keep their values.
        if (Directory.Exists(SaveSystem.Folder))
            foreach (string file in Directory.EnumerateFiles(SaveSystem.Folder).Where(SaveSystem.IsSaveFile))
                File.Copy(file, Path.Combine(staging, Path.GetFileName(file)));
        using var system = new SaveSystem(staging, SaveSystem.InData("Save"));
        MigrateFromLiteDB(system);
    }

    private static void Remember(string key, int value)
    {
        Preferences.Set(key, value);
        Preferences.Flush();
    }

    private static void MigrateFromLiteDB(SaveSystem into)
    {
        using var old = OpenLegacy();
        var migrate = typeof(LegacySave).GetMethod(nameof(Migrate), BindingFlags.Static | BindingFlags.NonPublic)!;
        // Migrate is generic and the types are known only at run time, hence reflection; what it
        // throws arrives wrapped in a TargetInvocationException.
        foreach (var type in SavedValueTypes.All) migrate.MakeGenericMethod(type).Invoke(null, [old, into]);
    }

    private static LiteDatabase OpenLegacy() =>
        new(new ConnectionString { Filename = LegacyFile, Upgrade = true }, new BsonMapper { IncludeFields = true });

    private static void Migrate<T>(LiteDatabase old, SaveSystem into)
    {
        string name = StoredTypes.Format.NameOf(typeof(T)).Replace(".", "", StringComparison.Ordinal);
        var rows = old.GetCollection<SavedValue<T>>(name, BsonAutoId.ObjectId).Query().ToArray();
        // An empty collection is no failure: the other types still follow.
        if (rows.Length == 0)
        {
            Journal.Error($"MIGRATING: COLLECTION {name} IS EMPTY");
            return;
        }
        var container = into.GetContainer<T>();
        foreach (var row in rows) container.SetValue(row.Id, row.Value);
        container.SaveThisContainer();
        // SaveThisContainer logs a failed write without throwing, so a missing file must stop the
        // takeover here.
        if (!new SaveFile(into.PathOf(typeof(T))).Exists) throw new IOException($"{name} could not be written.");
    }

    /// <summary>A row of the old database.</summary>
    private sealed class SavedValue<T>
    {
        public string Id { get; set; } = "";

        public T Value { get; set; } = default!;
    }
}
