namespace Velmora.Game;

/// <summary>The data object with the days on which the offers of the week start.</summary>
public sealed class WeekOfferStartDataCommon
{
    public WeekOfferStartData[] WeekOfferStartDatas = [];
}

/// <summary>When one offer of the week begins.</summary>
public sealed class WeekOfferStartData : IGDDDataTypeInt
{
    public DateTime Date;
    public int OfferId;

    public int ID => OfferId;
}
