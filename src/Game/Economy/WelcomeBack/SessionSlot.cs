namespace Velmora.Game;

/// <summary>The turns of all that a session may begin with. Each is taken once at most, and lower ones come first.</summary>
public enum SessionSlot
{
    AdCampaigns = 10,
    RunningBoosters = 21,
    TierGift = 25,
    Coupons = 26,
    SpecialOfferReward = 27,
    SpecialOfferLastChance = 28,
    VipClubSale = 29,
    Reinforcement = 30,
    WorkshopCampaign = 31,
    VipClubCard = 32,
    EventCubes = 33,
    EventSets = 34,
    RateUs = 50,
    BattlePassOffers = 60,
    WeekOffer = 61,
    CascadeOffer = 62,
    BigLegendaryOffer = 63,
    MiniGameOffers = 64,
    EventGreeting = 70,
    EventStartOffer = 71,
    EventDice = 72,
    SuperSets = 73,
    VipClubNotice = 80,
    Tutorial = 100,
    Interstitials = 150,
}
