using System.Collections;

namespace Velmora.Game;

/// <summary>One entry of a <see cref="SerializableDictionary{TKey,TValue}"/>.</summary>
public sealed class SerializableDictionaryItem<TKey, TValue>
{
    public TKey Key = default!;
    public TValue Value = default!;
}

/// <summary>A small map that lies in files. It keeps the order of its entries, and may hold a key twice: the first one counts.</summary>
public sealed class SerializableDictionary<TKey, TValue> : IEnumerable<SerializableDictionaryItem<TKey, TValue>>
{
    private readonly List<SerializableDictionaryItem<TKey, TValue>> _list = [];

    public int Count => _list.Count;

    public List<TKey> Keys => _list.ConvertAll(static item => item.Key);

    /// <summary>The entries themselves: a change here changes the map.</summary>
    public List<SerializableDictionaryItem<TKey, TValue>> Values => _list;

    public TValue this[TKey key]
    {
        get => Find(key) is { } item ? item.Value : throw new KeyNotFoundException(key?.ToString());
        set
        {
            if (Find(key) is { } item) item.Value = value;
            else Add(key, value);
        }
    }

    public SerializableDictionaryItem<TKey, TValue> At(int position) => _list[position];

    public bool TryGetValue(TKey key, out TValue value)
    {
        var item = Find(key);
        value = item is null ? default! : item.Value;
        return item is not null;
    }

    /// <summary>At the end, even when the key is there already.</summary>
    public void Add(TKey key, TValue value) => Add(new() { Key = key, Value = value });

    /// <summary>Also called by the reader of the old database, which finds it by its name.</summary>
    public void Add(SerializableDictionaryItem<TKey, TValue> item) => _list.Add(item);

    public void Clear() => _list.Clear();

    public IEnumerator<SerializableDictionaryItem<TKey, TValue>> GetEnumerator() => _list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private SerializableDictionaryItem<TKey, TValue>? Find(TKey key) => _list.Find(item => EqualityComparer<TKey>.Default.Equals(item.Key, key));
}
