namespace Velmora.Game;

/// <summary>The settings of the workshop: one row, and each group of settings is a line of its sheet.</summary>
public sealed class WorkshopBasicGameData : IGDDDataTypeString
{
    [SheetGroup("TimeOrderWorkshop")] public readonly OrderTimers OrderTimersData = new();
    [SheetGroup("WorkshopBase")] public readonly Capacity CapacityData = new();
    [SheetGroup("ExpressOrderWorkshop")] public readonly ExpressOrders ExpressOrdersData = new();
    [SheetGroup("WorkshopConstruction.Stage1")] public readonly WorkshopConstructionStage1 Stage1Construction = new();
    [SheetGroup("WorkshopConstruction.Stage2")] public readonly WorkshopConstructionStage2 Stage2Construction = new();
    [SheetGroup("LockOrderWorkshop")] public readonly LockedOrderData LockedOrder = new();
    [SheetGroup("BuyMaterial")] public readonly BuyingInsufficientMatsData BuyingInsufficientMats = new();

    public static IReadOnlyDictionary<string, Type> RowTypes { get; } = SheetGroupAttribute.RowTypesOf(typeof(WorkshopBasicGameData));

    public string ID => "WorkshopBasic";

    /// <summary>Seconds until an advert may bring new orders or skip a stage again: longer with every advert watched.</summary>
    public sealed class OrderTimers
    {
        public int RefreshOrdersAdSkipCooldown, BlueprintStageSkipAdSkipCooldown, BaseCd, ExtraCd, MaxCounter;
    }

    /// <summary>How much the workshop's store holds, in panels and materials, and what it begins with.</summary>
    public sealed class Capacity
    {
        public int Base, Material1, Material2, BaseBM1Amount, BaseBM2Amount, ParkSoftReward;
    }

    /// <summary>Orders against time.</summary>
    public sealed class ExpressOrders
    {
        /// <summary>Seconds to accept one.</summary>
        public int AvailableTime;

        /// <summary>Hours to finish it.</summary>
        public int CompleteTime;

        /// <summary>The chance in percent.</summary>
        public float RewardMod, AppearChance;
        public int FirstExpressOrderCreatedAtRoll;
    }

    /// <summary>One stage of building the workshop.</summary>
    public abstract class WorkshopConstructionStage
    {
        public int BuildPrestigeRequirement;

        /// <summary>Panels.</summary>
        public int ProductRequired;

        /// <summary>Seconds.</summary>
        public int BuildTime;
        public int CollectMaterialsPrestigeRequirement;
    }

    public sealed class WorkshopConstructionStage1 : WorkshopConstructionStage;

    public sealed class WorkshopConstructionStage2 : WorkshopConstructionStage;

    /// <summary>How often an order of a locked blueprint comes, in percent.</summary>
    public sealed class LockedOrderData
    {
        public float RollPercent;
    }

    /// <summary>Missing materials for hard currency: how many a day, and the price of one.</summary>
    public sealed class BuyingInsufficientMatsData
    {
        public int BM1DailyAmount, BM2DailyAmount;
        public float BM1HardValue, BM2HardValue;
    }
}
