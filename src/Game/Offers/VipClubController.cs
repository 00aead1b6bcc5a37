using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Runs the club.</summary>
[Pending]
public sealed class VipClubController : IInit, ILateInit, IDatabaseUser, IGameDataConsumer, IVipClub, IVipClubLimits
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private CurrencyPanelView? _currencyPanel = null;

    public Type ContainerType => typeof(VipClubDataContainer);

    public bool Purchased => false;

    public VipClubType Type => VipClubType.Permanent;

    public bool AdRestrictionsState => false;

    public (int AfterDecline, int AfterAccept) InvestorLimits => default;

    public float OfflineIncomeModifier => 1;

    public float OrderRewardModifier => 1;

    public int VipOfferPercent => 0;

    public GameTimestamp? DayToAddCoupons => null;

    public bool ManagerCardClaimed => false;

    public void SetPurchased(bool value, bool restore) { }

    public void ClaimCard() { }

    public void Init() { }

    public void LateInit()
    {
        if (!_currencyPanel.Exists()) return;
        EntryPoint.DirectInject(_currencyPanel).Init(this);
        _workshop.OnBehaviourChange += () => _currencyPanel.Init(this);
    }

    public void AcquireDatabase(IDataBase db) { }

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void SetOnPurchasedStateChangedCallback(Action callback) { }

    public int AdsCampaignMaxDuration => 0;

    public int DailyLootboxesCount => 0;
}
