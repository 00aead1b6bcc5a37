/*
 * Pairs the saved types of the offers with the names they are stored under and, for the snapshots,
 * with a list of field names parted by white space.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How offers, VIP club, pig bank and deliveries lie in files.</summary>
internal static class OffersStoredTypes
{
    /// <summary>
    /// The names are plain text, so renaming a class or field in the code does not change them, and
    /// the compiler does not compare them. PigBankSnapshot, for one, lists exactly its four fields,
    /// in the order they are declared.
    /// </summary>
    public static readonly StoredType[] All =
    [
        StoredType.Of<CascadeOfferSnapshot>("Data.Snapshots.CascadeOfferSnapshot",
            "EndTime StartDate ProgressNumber IsActivated IsPurchasedOrExpired ID"),
        StoredType.Of<EventSetOfferSnapshot>("Data.Snapshots.EventSetOfferSnapshot", "EndTime EventStartTime IsPurchasedOrExpired ID"),
        StoredType.Of<OffersSnapshot>("Data.Snapshots.OffersSnapshot",
            "SpeedUpEnd SuddenSaleEnd SpeedUpJustSet SuddenSaleJustSet SuddenSaleDoubleTimeUsed SpeedUpDoubleTimeUsed"),
        StoredType.Of<VipCLubSnapshot>("Data.Snapshots.VipCLubSnapshot", """
            StartDate VipDays InstallData DayToAddCoupons VipSaleEndDate GDType ForceSetVip OldPlayer
            VipClubSaleOfferForced VipClubTypeShouldReset VipClubWindowShown DayCounter
            """),
        StoredType.Of<VipClubType>("Controllers.VipClubType"),
        StoredType.Of<VipClubForceType>("Controllers.VipClubForceType"),
        StoredType.Of<PigBankSnapshot>("PigBankSnapshot", "Level Collected Index UntilReset"),
        StoredType.Of<SpecialDeliverySnapshot>("Data.Snapshots.SpecialDeliverySnapshot", "CurrentLevel CurrentStage Timestamps ID"),
    ];
}
