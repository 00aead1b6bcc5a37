using System.Reflection;
using Velmora.Driver;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CurrencyPanelTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly CurrencyPanelView _panel;
    private readonly Place _place;
    private readonly Club _club = new();

    public CurrencyPanelTests()
    {
        _host.Add(MainCanvas.Build(Theme.Factory));
        _panel = ViewHolder.GetView<CurrencyPanelView>()!;
        var registry = new ControllerRegistry(_panel, CityEventType.None);
        _place = (Place)registry.CreateController(typeof(Place));
        var workshop = DispatchProxy.Create<IWorkshop, Site>();
        ((Site)workshop).IsCompleted = () => _place.Workshop;
        registry.Replace(typeof(IWorkshop), workshop);
        registry.Replace(typeof(ICityEvents), Relay.Make(typeof(ICityEvents), (member, _) =>
            member.ReturnType == typeof(bool) ? _place.City != CityEventType.None : _place.City));
        registry.InjectImpl(_panel);
        _host.Step();
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(false, false, CityEventType.None, "managers medals tickets")]
    [InlineData(true, false, CityEventType.None, "managers medals park tickets")]
    [InlineData(true, true, CityEventType.None, "managers medals park wood bricks tickets")]
    [InlineData(true, true, CityEventType.Space, "managers medals dices tickets")]
    public void The_menu_holds_the_money_that_counts_where_the_player_is(bool park, bool workshop, CityEventType city, string expected)
    {
        (_place.Park, _place.Workshop, _place.City) = (park, workshop, city);
        NameAmounts();
        _panel.Init(_club);
        Assert.Equal(expected, Menu());
    }

    [Fact]
    public void In_the_park_its_own_money_takes_the_place_of_the_factorys()
    {
        (_place.Park, _place.Workshop, _place.City) = (true, false, CityEventType.None);
        NameAmounts();
        _panel.Init(_club);
        string bar = Bar();
        _panel.SetLocation(GameLocation.Park);
        Assert.Equal(("soft hard", "park hard"), (bar, Bar()));
        Assert.Contains("soft", Menu());

        _panel.SetLocation(GameLocation.Factory);
        Assert.Equal("soft hard", Bar());
    }

    [Fact]
    public void Members_of_the_club_need_no_tickets_and_find_theirs_again_when_they_leave_it()
    {
        _panel.Init(_club);
        _panel.SetTicketsValue("4");
        _club.Change(true);
        _panel.SetTicketsValue("5");
        Assert.Contains("    ∞", Menu());
        _club.Change(false);
        Assert.Contains("5", Menu());
    }

    [Fact]
    public void The_menu_opens_by_its_button_and_closes_with_a_touch_beside_it_or_a_purchase()
    {
        _panel.Init(_club);
        var dropdown = _panel.Object.GetBelow<CurrenciesDropdown>()!;
        var menu = dropdown.Object.Find("menu")!.Rect;
        var button = dropdown.Object.GetBelow<Button>()!;
        _host.Click(button);
        _host.Pass(1);
        float open = menu.Size.Y;
        Assert.Equal(dropdown.CalculateLayoutSize().Y, open);

        _host.Click(menu.ToScreen((menu.Low + menu.High) / 2));
        _host.Pass(1);
        Assert.Equal(open, menu.Size.Y);
        _host.Click(new System.Numerics.Vector2(540, 1000));
        _host.Pass(1);
        Assert.Equal(0, menu.Size.Y);

        int bought = 0;
        _panel.SetHardCurrencyAddButtonCallback(() => bought++);
        _host.Click(button);
        _host.Pass(1);
        _host.Click(_panel.Object.GetAllBelow<Pill>(inactiveToo: true)[1].Plus);
        _host.Pass(1);
        Assert.Equal((1, 0f), (bought, menu.Size.Y));
    }

    private void NameAmounts()
    {
        _panel.SetSoftValue("soft");
        _panel.SetHardValue("hard");
        _panel.SetManagerPointsValue("managers");
        _panel.SetMedalValue("medals");
        _panel.SetParkSoftValue("park");
        _panel.SetBuildMat1Value("wood");
        _panel.SetBuildMat2Value("bricks");
        _panel.SetDicesValue("dices");
        _panel.SetTicketsValue("tickets");
    }

    private string Bar() => Amounts(_panel.Object.Children[0]);

    private string Menu() => Amounts(_panel.Object.GetBelow<VerticalGroup>(inactiveToo: true)!.Object);

    private static string Amounts(SceneObject list) =>
        string.Join(' ', list.Children.Where(child => child.ActiveSelf).Select(child => child.Get<Pill>()!.Amount.Text));

    private sealed class Club : IVipClub
    {
        private Action? _changed;

        public bool Purchased { get; private set; }
        public VipClubType Type => VipClubType.Permanent;
        public float OfflineIncomeModifier => 1;
        public GameTimestamp? DayToAddCoupons => null;
        public bool ManagerCardClaimed => true;
        public void SetPurchased(bool value, bool restore) { }
        public void ClaimCard() { }
        public float OrderRewardModifier => 1;
        public bool AdRestrictionsState => false;

        public void SetOnPurchasedStateChangedCallback(Action callback) => _changed += callback;

        public void Change(bool purchased)
        {
            Purchased = purchased;
            _changed!();
        }
    }

    /// <summary>All that the panel asks the workshop is whether it stands.</summary>
    public class Site : DispatchProxy
    {
        public Func<bool> IsCompleted { get; set; } = null!;

        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => IsCompleted();
    }

    private sealed class Place : IParkCityState
    {
        public bool Park, Workshop;
        public CityEventType City;

        public bool IsParkActive => false;
        public bool IsParkUnlocked => Park;

        public void AddOnParkActiveStateChangedListener(Action<bool> listener) { }
        public bool IsParkLoading => false;

        public void UnlockPark() { }

        public void GoToPark() { }

        public void LeavePark() { }
        public void WelcomeRewardCheatCdToggle(bool value) { }
    }
}
