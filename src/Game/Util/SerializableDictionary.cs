using System.Collections;

namespace Velmora.Game;

/// <summary>One entry of a <see cref="SerializableDictionary{TItem,TKey,TValue}"/>; derived entries hold more than a value.</summary>
public class SerializableDictionaryItem<TKey, TValue>
{
    public TKey Key = default!;
    public TValue Value = default!;

    public SerializableDictionaryItem()
    {
    }

    public SerializableDictionaryItem(TKey key, TValue value) => (Key, Value) = (key, value);
}

/// <summary>
/// A small map that keeps the order of its entries and may hold a key twice: the first one counts. Look-ups answer whole entries, which
/// may be changed in place.
/// </summary>
public class SerializableDictionary<TItem, TKey, TValue> : IEnumerable<TItem> where TItem : SerializableDictionaryItem<TKey, TValue>, new()
{
    private protected readonly List<TItem> _list = [];

    public int Count => _list.Count;

    public List<TKey> Keys => _list.ConvertAll(static item => item.Key);

    /// <summary>The entries themselves: a change here changes the map.</summary>
    public List<TItem> Values => _list;

    /// <summary>Setting puts the entry in the place of the one with that key, or at the end.</summary>
    public TItem this[TKey key]
    {
        get => Find(key) ?? throw new KeyNotFoundException(key?.ToString());
        set
        {
            int place = _list.FindIndex(item => Same(item.Key, key));
            if (place < 0) _list.Add(value);
            else _list[place] = value;
        }
    }

    public TItem At(int position) => _list[position];

    public bool ContainsKey(TKey key) => Find(key) is not null;

    public bool TryGetValue(TKey key, out TValue value)
    {
        var item = Find(key);
        value = item is null ? default! : item.Value;
        return item is not null;
    }

    /// <summary>At the end, even when the key is there already.</summary>
    public void Add(TItem item) => _list.Add(item);

    /// <summary>At the end, even when the key is there already.</summary>
    public void Add(TKey key, TValue value) => _list.Add(new TItem { Key = key, Value = value });

    /// <summary>Removes the first entry with that key.</summary>
    public bool Remove(TKey key) => Find(key) is { } item && _list.Remove(item);

    public void Clear() => _list.Clear();

    public IEnumerator<TItem> GetEnumerator() => _list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private protected TItem? Find(TKey key) => _list.Find(item => Same(item.Key, key));

    private static bool Same(TKey one, TKey other) => EqualityComparer<TKey>.Default.Equals(one, other);
}

/// <summary>A stored dictionary whose entries are plain pairs of key and value.</summary>
public sealed class SerializableDictionary<TKey, TValue> : SerializableDictionary<SerializableDictionaryItem<TKey, TValue>, TKey, TValue>
{
    public new TValue this[TKey key]
    {
        get => base[key].Value;
        set
        {
            if (Find(key) is { } item) item.Value = value;
            else Add(key, value);
        }
    }
}
