/*
 * Pairs each of three open generic collection types with a written name and a space-separated list
 * of names; the definitions carry no type arguments.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How the game's own collections lie in files.</summary>
internal static class UtilStoredTypes
{
    public static readonly StoredType[] All =
    [
        StoredType.Of(typeof(SerializableDictionary<,>), "Collections.SerializableDictionary", "_list SerializableDictionary`3+_list"),
        StoredType.Of(typeof(SerializableDictionaryItem<,>), "Collections.SerializableDictionaryItem", "Key Value"),
        StoredType.Of(typeof(ObjectArray<>), "Collections.ObjectArray", "Objects _id"),
    ];
}
