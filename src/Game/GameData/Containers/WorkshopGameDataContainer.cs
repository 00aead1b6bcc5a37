/*
 * Holds the workshop's tables, its default settings and its test switches. Each switch is one
 * column of one row in the test table, so a row can turn on several features independently.
 */
namespace Velmora.Game;

/// <summary>The data of the workshop.</summary>
public sealed class WorkshopGameDataContainer : IPartialGameDataContainer
{
    /// <summary>
    /// Set by reflection after construction; a table that the data object lacks leaves the field
    /// empty.
    /// </summary>
    private readonly WorkshopBasicGameData[] _wbgd = [];
    private readonly BasicGameData[] _bgd = [];
    public readonly StringKeyArray<ABTestData> ABData = new([]);
    public readonly StringKeyArray<WorkshopBlueprintData> Blueprints = new([]);
    public readonly StringKeyArray<BlueprintUpgradeData> BlueprintUpgradeData = new([]);
    public readonly StringKeyArray<SpecialOfferData> SpecialOffers = new([]);

    /// <summary>
    /// Throws while the table has no rows.
    /// </summary>
    public WorkshopBasicGameData Default => _wbgd[0];

    public BasicGameData DefaultBasic => _bgd[0];

    public bool IsRewardClaimLocationButtonInTest => ABData.IsOn("0.8.1", static row => row.A6);

    public bool IsNewOrderGenerationInTest => ABData.IsOn("0.8.3", static row => row.A1);

    public bool IsNewExpressOrderGenerationInTest => ABData.IsOn("0.8.3", static row => row.A2);

    public bool IsFirstExpressOrderCreatedAfterRollInTest => ABData.IsOn("0.8.3", static row => row.A5);

    /// <summary>
    /// The warehouse's IsWorkshopOrderNewCalculationInTest uses column A3 of this row, so the two
    /// can differ.
    /// </summary>
    public bool IsWorkshopOrdersRequirementsProgressiveCalculationsInTest => ABData.IsOn("0.8.7", static row => row.A2);

    /// <summary>
    /// Must keep the same key and column as in TaskDataContainer.
    /// </summary>
    public bool IsTaskBlocksInTest => ABData.IsOn("0.8.8", static row => row.A3);

    public bool IsParkRewardForFirstOrderInTest => ABData.IsOn("0.8.8", static row => row.A5);

    public bool IsFastFirstOrderInTest => ABData.IsOn("0.8.8", static row => row.A6);

    public bool IsBuyingInsufficientMatsInTest => ABData.IsOn("0.8.9", static row => row.A1);
}
