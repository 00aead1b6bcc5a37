using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Draws from a table whose chances are per cent.</summary>
internal static class PercentDraw
{
    /// <param name="reach">How far into the table the roll may reach. The first row answers a roll that hits none.</param>
    public static T Among<T>(IReadOnlyList<T> rows, Func<T, float> chanceOf, float reach = 100)
    {
        float roll = Chance.Shared.Value * reach, sum = 0;
        foreach (var row in rows)
        {
            if (sum < roll && roll <= sum + chanceOf(row)) return row;
            sum += chanceOf(row);
        }
        return rows[0];
    }
}
