namespace Velmora.Game;

/// <summary>The steps of an offer of the week.</summary>
public sealed class WeekOfferData : IGDDDataTypeInt
{
    public int OfferId;
    public WeekOfferRewardsData[] RewardsData = [];

    public int ID => OfferId;
}

/// <summary>One step of an offer of the week.</summary>
public sealed class WeekOfferRewardsData : CascadeOfferRewardsDataBase;

/// <summary>The settings of the offers of the week: one row, and each group of settings is a line of its sheet.</summary>
public sealed class WeekOfferBasicGameData : IGDDDataTypeString
{
    [SheetGroup("WeekAction")] public readonly WeekOfferBasic WeekOfferBasicData = new();

    public static IReadOnlyDictionary<string, Type> RowTypes { get; } = SheetGroupAttribute.RowTypesOf(typeof(WeekOfferBasicGameData));

    public string ID => "BasicWeekAction";

    /// <summary>When an offer of the week appears, and for how long.</summary>
    public sealed class WeekOfferBasic
    {
        public string OfferId = "";
        public int PrestigeRequired, OfferDuration;
    }
}
