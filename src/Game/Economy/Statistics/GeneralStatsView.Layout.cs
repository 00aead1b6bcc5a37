using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class GeneralStatsView : ILayout
{
    private const float Height = 104, Gap = 16;

    [SceneData] private TextLabel _productionIncome = null!, _productIncome = null!, _offlineLimit = null!, _incomeMultiplier = null!;

    /// <summary>The berry coins are the crystals.</summary>
    [SceneData] private TextLabel _medalsCount = null!, _berryCoinsCount = null!, _factories = null!, _finishedEvents = null!;

    public void Build(Area area)
    {
        var facts = area.Sized(height: 4 * Height + 3 * Gap).Grid(2, 462, Height, Gap).At(0, 0);
        _productionIncome = AddFact(facts, "income.statistics");
        _productIncome = AddFact(facts, "product.statistics");
        _incomeMultiplier = AddFact(facts, "multiplier.statistics");
        _offlineLimit = AddFact(facts, "offline.statistics");
        _medalsCount = AddFact(facts, "medals.statistics");
        _berryCoinsCount = AddFact(facts, "crystals.statistics");
        _factories = AddFact(facts, "tier.statistics");
        _finishedEvents = AddFact(facts, "events.statistics");
    }

    private static TextLabel AddFact(Area facts, string name)
    {
        var card = facts.Card(small: true);
        card.Description(name, 28).At(24, 10, 414, 34);
        return card.Heading(size: 40).At(24, 44, 414, 48);
    }
}
