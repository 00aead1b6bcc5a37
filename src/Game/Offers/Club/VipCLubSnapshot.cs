namespace Velmora.Game;

/// <summary>What is saved of the VIP club.</summary>
public sealed class VipCLubSnapshot
{
    public GameTimestamp? StartDate;
    public GameTimestamp[]? VipDays;

    /// <summary>When this version of the game was first seen, and which it is.</summary>
    public KeyValuePair<GameTimestamp?, string?> InstallData;
    public GameTimestamp? DayToAddCoupons, VipSaleEndDate;
    public VipClubType GDType;
    public VipClubForceType ForceSetVip;

    /// <summary>Unset until it is decided.</summary>
    public bool? OldPlayer;
    public bool VipClubSaleOfferForced, VipClubTypeShouldReset, VipClubWindowShown;

    /// <summary>The present day among the VIP days.</summary>
    public int DayCounter;
}

/// <summary>What membership gives.</summary>
public enum VipClubType
{
    Permanent,
    Limited,
    Tickets,
}

/// <summary>Whether a tester decides on the membership.</summary>
public enum VipClubForceType
{
    None,
    Enabled,
    Disabled,
}
