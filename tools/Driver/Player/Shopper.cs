namespace Velmora.Driver;

/// <summary>Spends the player's money on what pays back soonest, the wait for its price included.</summary>
internal sealed class Shopper(AutoPlayer player, IReadOnlyList<PlayerHabit> habits)
{
    /// <summary>Seconds after which the player looks at the prices again, also without having bought anything.</summary>
    private const double Memory = 20;

    /// <summary>A finger on a button buys so many levels before it lets go; that of a player who pays, all up to the next bonus.</summary>
    private readonly int _mostPerHold = player.Manner.Style == Style.Paying ? 25 : 10;

    /// <summary>The finger goes on to another button only for what pays back so many times as fast.</summary>
    private const double Grip = 2;

    private Purchase? _wish;
    private double _chosenAt = double.NegativeInfinity;

    /// <summary>Every level counts.</summary>
    public int Purchases { get; private set; }

    private static double Money => Purse.Now.Money;

    public FactoryModel Survey()
    {
        var factory = new FactoryModel();
        foreach (var habit in habits) habit.Describe(factory);
        return factory;
    }

    /// <summary>The wish belongs to a scene that has gone.</summary>
    public void Forget() => _chosenAt = double.NegativeInfinity;

    public void Shop()
    {
        // Choose again before paying: a lesson may have bought it meanwhile.
        if (player.Played - _chosenAt >= Memory || _wish?.FirstPrice <= Money) Choose();
        if (_wish is null || _wish.FirstPrice > Money || !player.Hands.TryAct()) return;
        string held = _wish.Name;
        for (int bought = 0; bought < _mostPerHold && _wish?.Name == held && _wish.FirstPrice <= Money; bought++)
        {
            double before = Money;
            _wish.Buy();

            // Beside a huge balance a small price makes no difference.
            if (Money == before && before - _wish.FirstPrice < before)
                throw new InvalidOperationException($"{_wish.Name} was on offer for {_wish.FirstPrice}, but could not be bought.");
            Purchases++;
            player.Diary.NoteFirst(_wish.Name);
            Choose(held);
        }
    }

    private void Choose(string? held = null)
    {
        var factory = Survey();
        double income = factory.Income;
        double goal = habits.Min(static habit => habit.Goal) ?? double.PositiveInfinity;
        double minutesToGoal = (goal - Money) / income;
        _wish = habits.SelectMany(habit => habit.Offers(factory))
            .Where(offer => offer.Gain > 0 && offer.Payback < minutesToGoal)
            .Where(offer => !player.Manner.BuysOnlyForTasks || double.IsInfinity(offer.Gain))
            .MinBy(RankOf);
        _chosenAt = player.Played;

        // What is urged comes before all that pays back, and the cheapest first.
        double RankOf(Purchase offer)
        {
            double grip = offer.Name == held ? Grip : 1;
            if (double.IsInfinity(offer.Gain)) return -grip / offer.Price;
            double minutesToSave = Math.Max(offer.Price - Money, 0) / income;
            return (offer.Payback + minutesToSave) / grip;
        }
    }
}
