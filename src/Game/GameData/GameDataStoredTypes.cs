using System.Reflection;
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How game data lie in files. Every build writes them anew, so all that a data object leads to is stored as it is declared.</summary>
internal static class GameDataStoredTypes
{
    /// <summary>The choice of game data, which is saved.</summary>
    public static readonly StoredType[] All =
    [
        StoredType.Of<ForceGDType>("Controllers.ForceGDType"),
    ];

    private static readonly Type[] Objects =
        [typeof(GameData), typeof(LoadGameData), typeof(LocalizationGameData), typeof(EventStartDataCommon), typeof(WeekOfferStartDataCommon)];

    /// <summary>What stands before the names of some classes in files; before all others it is "Data.".</summary>
    private static readonly IReadOnlyDictionary<string, string> Namespaces = new (string Name, string Classes)[]
    {
        ("Common.Data.", "GameData LoadGameData LocalizationGameData FieldWorkerData WorkersPriceData TutorialCharacterData"),
        ("Common.", "BasicGameData BoosterData BuildingsData StorageBasicData LoadersData BerryFieldsData ShopOfferData TierListData"),
        ("Common.", "OrderDelaySkipHardPriceData SoundData"),
        ("EventsData.", "EventGameDataCommon BaseEventData BaseOfferDurationData"),
        ("", "TimeTempering"),
    }.SelectMany(space => space.Classes.Split(' '), static (space, type) => (type, space.Name)).ToDictionary();

    /// <summary>Adds the classes of game data to those that are saved, some of which are both.</summary>
    public static IEnumerable<StoredType> With(StoredType[] saved)
    {
        var types = new List<StoredType>(saved);
        var seen = saved.Select(static type => type.Type).ToHashSet();
        foreach (var type in Objects) Add(type);
        return types;

        void Add(Type type)
        {
            foreach (var part in type.HasElementType ? [type.GetElementType()!] : type.GenericTypeArguments) Add(part);
            if (type.Assembly != typeof(GameData).Assembly || type.IsArray || type.IsGenericType || !seen.Add(type)) return;
            types.Add(StoredType.Of(type, NameOf(type)));
            if (type.IsEnum) return;
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)) Add(field.FieldType);
        }
    }

    private static string NameOf(Type type) => type.DeclaringType is { } outer
        ? $"{NameOf(outer)}+{type.Name}"
        : Namespaces.GetValueOrDefault(type.Name, "Data.") + type.Name;
}
