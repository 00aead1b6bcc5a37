namespace Velmora.Game;

/// <summary>Tells what a kind of money is for when the player first gets some, and once more the next time.</summary>
internal sealed class FirstMoney(IDataBase db)
{
    private const int Times = 2;

    /// <param name="reward">As its card names it. Empty for what the player knows, or needs no word for.</param>
    public Phrase About(string reward)
    {
        string icon = RewardPictures.IconOf(reward) ?? "";
        var use = MoneyWords.UseOf(icon);
        var told = new DbValue<int>(db, $"moneyTold.{icon}", 0, SaveType.CityIndependent);
        if (use.IsEmpty || use == MoneyWords.Coins || told.Value >= Times) return default;
        told.SaveWithNext(told.Value + 1);
        return use;
    }
}
