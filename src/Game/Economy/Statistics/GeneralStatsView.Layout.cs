/*
 * Lays out the player's general figures as a grid of small cards, each with a caption and a value.
 * Build keeps the value labels for UpdateStats and SetOfflineLimit, so it has to run before
 * either.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class GeneralStatsView : ILayout
{
    [SceneData] private TextLabel _productionIncome = null!, _productIncome = null!, _offlineLimit = null!, _incomeMultiplier = null!;

    /// <summary>The berry coins are the crystals.</summary>
    [SceneData] private TextLabel _medalsCount = null!, _berryCoinsCount = null!, _factories = null!, _finishedEvents = null!;

    /// <summary>
    /// The theme decides here, once per build, whether the tier card is visible; UpdateStats goes
    /// on writing to its label even while it is hidden.
    /// </summary>
    public void Build(Area area)
    {
        var facts = area.AsColumn().FitHeight().Grid(2, 460, 104, Gap.Medium);
        _productionIncome = AddFact(facts, "income.statistics");
        _productIncome = AddFact(facts, "product.statistics");
        _incomeMultiplier = AddFact(facts, "multiplier.statistics");
        _offlineLimit = AddFact(facts, "offline.statistics");
        _medalsCount = AddFact(facts, "medals.statistics");
        _berryCoinsCount = AddFact(facts, "crystals.statistics");
        _factories = AddFact(facts, "tier.statistics");
        _finishedEvents = AddFact(facts, "events.statistics");

        // The city of an event has no tiers.
        _factories.Object.Parent!.SetActive(area.Theme.City == CityEventType.None);
    }

    /// <summary>
    /// Answers the label for the value, not the card; Build reaches the tier card through that
    /// label's parent, so another container between them would change what gets hidden.
    /// </summary>
    private static TextLabel AddFact(Area facts, string name)
    {
        var card = facts.Card(small: true).AsColumn(2, new Padding(Gap.Large, Gap.Large, 0, 0));
        card.Description(name, TextSize.Small).Wrap = false;
        return card.Heading();
    }
}
