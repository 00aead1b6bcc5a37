using Velmora.Game;

namespace Velmora.Pack;

/// <summary>Looks through the tables for what the game's rules cannot work with, and takes down where it stands.</summary>
internal sealed class Inspector(GameData data, Faults faults)
{
    public T[] All<T>() => data.GetAll<T>();

    /// <summary>The one row of a settings sheet.</summary>
    public T Settings<T>() => All<T>()[0];

    public void Expect(bool holds, object row, string column, string otherwise)
    {
        if (!holds) faults.Add(row, column, otherwise);
    }

    /// <summary>Rows that other tables or the game itself ask for.</summary>
    public void ExpectRows<T>(params IEnumerable<string> ids) where T : IGDDDataTypeString
    {
        foreach (string id in ids.Except(All<T>().Select(static row => row.ID))) faults.Add(typeof(T), id, "This row is missing.");
    }

    /// <summary>Something that the game can give, or nothing.</summary>
    public void ExpectReward(object row, string column, string? text) =>
        Expect(text is null or "" or "none" || Reward.IsKnown(text), row, column, $"There is no reward called \"{text}\".");

    /// <summary>Numbers that run 1, 2, 3 without a gap.</summary>
    public void ExpectCount<T>(IEnumerable<T> rows, Func<T, int> number, string column) where T : notnull
    {
        foreach (var (place, row) in rows.Index())
            Expect(number(row) == place + 1, row, column, $"{number(row)} stands where {place + 1} belongs.");
    }

    /// <summary>Each number above the one before.</summary>
    public void ExpectRise<T>(IEnumerable<T> rows, Func<T, double> number, string column) where T : notnull
    {
        foreach (var (last, next) in rows.Zip(rows.Skip(1)))
            Expect(number(next) > number(last), next, column, $"{number(next)} is not above {number(last)}.");
    }

    /// <summary>Chances, in percent, of which one comes true.</summary>
    public void ExpectHundred<T>(T[] rows, Func<T, float> percent, string column) where T : notnull
    {
        float sum = rows.Sum(percent);
        if (rows.Length > 0) Expect(Math.Abs(sum - 100) < 0.01f, rows[0], column, $"From here on the chances come to {sum}, not to 100.");
    }
}
