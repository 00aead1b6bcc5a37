using System.Collections;
using System.Globalization;

namespace Velmora.Game;

/// <summary>
/// A table of game data that never changes. Rows are found by their ID as a text, and by a number: the ID itself when it is one, else
/// the row's place.
/// </summary>
public sealed class StringKeyArray<T> : IEnumerable<T> where T : IGDDDataType
{
    private readonly OrderedDictionary<string, T> _dictionary;
    private readonly Dictionary<int, T> _indexDictionary;

    /// <exception cref="ArgumentException">Two rows have the same number.</exception>
    public StringKeyArray(T[] rows)
    {
        Array = [.. rows];
        _dictionary = new(rows.Length);
        _indexDictionary = new(rows.Length);
        for (int i = 0; i < rows.Length; i++) Enter(rows[i], i);
    }

    /// <summary>All rows in the order of the sheet, those with a repeated ID included.</summary>
    public T[] Array { get; }

    /// <summary>Different IDs.</summary>
    public int Length => _dictionary.Count;

    public List<string> Keys => [.. _dictionary.Keys];

    public List<T> Values => [.. _dictionary.Values];

    public T this[string id] => _dictionary[id];

    public T this[int index] => _indexDictionary[index];

    public bool ContainsKey(string id) => _dictionary.ContainsKey(id);

    public bool ContainsIndex(int index) => _indexDictionary.ContainsKey(index);

    /// <summary>Null for an unknown ID.</summary>
    public T? TryGetValue(string id) => _dictionary.TryGetValue(id, out var row) ? row : default;

    /// <summary>The place of the row that the ID finds.</summary>
    public int IndexOf(string id) => System.Array.IndexOf(Array, _dictionary[id]);

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)Array).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Of several rows with the same text the last one counts; numbers must differ.</summary>
    private void Enter(T row, int place)
    {
        if (row is IGDDDataTypeString { ID: var text })
        {
            _dictionary[text] = row;
            _indexDictionary[place] = row;
        }
        else if (row is IGDDDataTypeInt { ID: var number })
        {
            _dictionary.Add(number.ToString(CultureInfo.InvariantCulture), row);
            _indexDictionary.Add(number, row);
        }
    }
}
