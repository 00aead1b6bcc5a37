namespace Velmora.Game;

/// <summary>What the column of side offers can hold.</summary>
public enum SideOfferType
{
    SpeedUp,
    AddBerries,
    SuddenSale,
    Investor,
    SpecialOffer,
    ReinforcementCampaign1,
    ReinforcementCampaign2,
}
