using System.Collections;
using Velmora.Driver;
using Velmora.Records;

namespace Velmora.Game.Tests;

/// <summary>Reads from the save all that one city keeps for itself.</summary>
internal static class CityValues
{
    /// <summary>By key. Times are left out: they differ with every visit.</summary>
    public static SortedDictionary<string, string> Of(GameDriver game, CityEventType city)
    {
        game.Save();
        SortedDictionary<string, string> values = [];
        foreach (var type in SavedValueTypes.All.Except([typeof(GameTimestamp?), typeof(BaseEventSnapshot)]))
        {
            string file = Path.Combine(SaveSystem.Folder, SaveFileNames.Of(StoredTypes.Format.NameOf(type)).Final);
            if (!File.Exists(file)) continue;
            var saved = Read(type, File.ReadAllBytes(file));
            foreach (string key in saved.Keys.Cast<string>().Where(key => key.EndsWith(ICityEvents.GetAddId(city), StringComparison.Ordinal)))
                values.Add($"{key} ({type.Name})", Written(saved, key));
        }
        return values;
    }

    private static IDictionary Read(Type type, byte[] content)
    {
        var file = typeof(Dictionary<,>).MakeGenericType(typeof(string), type);
        return (IDictionary)typeof(RecordFormat)
            .GetMethod(nameof(RecordFormat.ReadSaved))!.MakeGenericMethod(file).Invoke(StoredTypes.Format, [content])!;
    }

    private static string Written(IDictionary saved, string key)
    {
        var alone = (IDictionary)Activator.CreateInstance(saved.GetType())!;
        alone.Add(key, saved[key]);
        return Convert.ToBase64String(Full.Write(alone));
    }
}
