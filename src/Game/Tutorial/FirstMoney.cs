namespace Velmora.Game;

/// <summary>Tells a newcomer what a kind of money is for when he first gets some, and once more the next time.</summary>
internal sealed class FirstMoney(IDataBase db)
{
    private const int Times = 2;

    private static readonly string[] Kinds =
    [
        "currency/hard", "currency/manager", "currency/medal", "currency/park", "ticket/advert", "ticket/minigame", "dice/move", "event/battlepass",
    ];

    /// <summary>How often each may still be explained, by its icon.</summary>
    private readonly Dictionary<string, DbValue<int>> _left = Kinds
        .ToDictionary(static icon => icon, icon => new DbValue<int>(db, $"moneyToTell.{icon}", 0, SaveType.CityIndependent));

    /// <summary>The player has begun to learn. Saved with what the caller saves next.</summary>
    public void BeginAnew()
    {
        foreach (var left in _left.Values) left.SaveWithNext(Times);
    }

    /// <param name="reward">As its card names it. Empty for what he knows, or needs no word for.</param>
    public Phrase About(string reward)
    {
        string icon = Reward.IconOf(reward) ?? "";
        if (_left.GetValueOrDefault(icon) is not { Value: > 0 } left) return default;
        left.Save(left.Value - 1);
        return MoneyWords.UseOf(icon);
    }
}
