namespace Velmora.Game;

/// <summary>The faces on the leaderboard. An id is an animal and the city that it comes from: "fox_Space".</summary>
public static class LeaderboardAvatars
{
    private static readonly (string Suffix, string[] Animals)[] Cities =
    [
        ("_Space", ["fox", "wolf", "raccoon", "alien", "robot", "mouse"]),
        ("_Sky", ["rabbit", "lion", "owl", "chick", "unicorn", "koala"]),
        ("_Asia", ["panda", "tiger", "monkey", "dragon", "cat", "pig"]),
        ("_Water", ["frog", "penguin", "bear", "octopus", "whale", "dog"]),
    ];

    private static readonly string[] All = [.. Cities.SelectMany(static city => city.Animals.Select(animal => animal + city.Suffix))];

    public static string Any() => All.RandomElement();

    public static IList<string> Shuffled() => All.ToList().Shuffle();

    /// <summary>An id that names no city is given one.</summary>
    public static string? ValidateAvatarId(string? id) =>
        string.IsNullOrWhiteSpace(id) || HasCity(id) ? id : id + Cities.RandomElement().Suffix;

    /// <summary>Null for an animal without a picture.</summary>
    public static string? IconOf(string? id)
    {
        string? animal = id?.Split('_')[0];
        return Cities.Any(city => city.Animals.Contains(animal)) ? $"avatar/{animal}" : null;
    }

    private static bool HasCity(string id) => Cities.Any(city => id.EndsWith(city.Suffix, StringComparison.Ordinal));
}
