using System.Reflection;
using Velmora.Driver;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CurrencyPanelTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly CurrencyPanelView panel;
    private readonly Place place;
    private readonly Club club = new();

    public CurrencyPanelTests()
    {
        host.Add(MainCanvas.Build(Theme.Factory));
        panel = ViewHolder.GetView<CurrencyPanelView>()!;
        var registry = new ControllerRegistry(panel, CityEventType.None);
        place = (Place)registry.CreateController(typeof(Place));
        var workshop = DispatchProxy.Create<IWorkshop, Site>();
        ((Site)workshop).IsCompleted = () => place.Workshop;
        registry.Replace(typeof(IWorkshop), workshop);
        registry.Replace(typeof(ICityEvents), Relay.Make(typeof(ICityEvents), (member, _) =>
            member.ReturnType == typeof(bool) ? place.City != CityEventType.None : place.City));
        registry.InjectImpl(panel);
        host.Step();
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(false, false, CityEventType.None, "managers medals tickets")]
    [InlineData(true, false, CityEventType.None, "managers medals park tickets")]
    [InlineData(true, true, CityEventType.None, "managers medals park wood bricks tickets")]
    [InlineData(true, true, CityEventType.Space, "managers medals dices tickets")]
    public void The_menu_holds_the_money_that_counts_where_the_player_is(bool park, bool workshop, CityEventType city, string expected)
    {
        (place.Park, place.Workshop, place.City) = (park, workshop, city);
        NameAmounts();
        panel.Init(club);
        Assert.Equal(expected, Menu());
    }

    [Fact]
    public void In_the_park_its_own_money_takes_the_place_of_the_factorys()
    {
        (place.Park, place.Workshop, place.City) = (true, false, CityEventType.None);
        NameAmounts();
        panel.Init(club);
        string bar = Bar();
        panel.SetLocation(GameLocation.Park);
        Assert.Equal(("soft hard", "park hard"), (bar, Bar()));
        Assert.Contains("soft", Menu());

        panel.SetLocation(GameLocation.Factory);
        Assert.Equal("soft hard", Bar());
    }

    [Fact]
    public void Members_of_the_club_need_no_tickets_and_find_theirs_again_when_they_leave_it()
    {
        panel.Init(club);
        panel.SetTicketsValue("4");
        club.Change(true);
        panel.SetTicketsValue("5");
        Assert.Contains("    ∞", Menu());
        club.Change(false);
        Assert.Contains("5", Menu());
    }

    [Fact]
    public void The_menu_opens_by_its_button_and_closes_with_a_touch_beside_it_or_a_purchase()
    {
        panel.Init(club);
        var dropdown = panel.Object.GetBelow<CurrenciesDropdown>()!;
        var menu = dropdown.Object.Find("menu")!.Rect;
        var button = dropdown.Object.GetBelow<Button>()!;
        host.Click(button);
        host.Pass(1);
        float open = menu.Size.Y;
        Assert.Equal(dropdown.CalculateLayoutSize().Y, open);

        host.Click(menu.ToScreen((menu.Low + menu.High) / 2));
        host.Pass(1);
        Assert.Equal(open, menu.Size.Y);
        host.Click(new System.Numerics.Vector2(540, 1000));
        host.Pass(1);
        Assert.Equal(0, menu.Size.Y);

        int bought = 0;
        panel.SetHardCurrencyAddButtonCallback(() => bought++);
        host.Click(button);
        host.Pass(1);
        host.Click(panel.Object.GetAllBelow<Pill>(inactiveToo: true)[1].Plus);
        host.Pass(1);
        Assert.Equal((1, 0f), (bought, menu.Size.Y));
    }

    private void NameAmounts()
    {
        panel.SetSoftValue("soft");
        panel.SetHardValue("hard");
        panel.SetManagerPointsValue("managers");
        panel.SetMedalValue("medals");
        panel.SetParkSoftValue("park");
        panel.SetBuildMat1Value("wood");
        panel.SetBuildMat2Value("bricks");
        panel.SetDicesValue("dices");
        panel.SetTicketsValue("tickets");
    }

    private string Bar() => Amounts(panel.Object.Children[0]);

    private string Menu() => Amounts(panel.Object.GetBelow<VerticalGroup>(inactiveToo: true)!.Object);

    private static string Amounts(SceneObject list) =>
        string.Join(' ', list.Children.Where(child => child.ActiveSelf).Select(child => child.Get<Pill>()!.Amount.Text));

    private sealed class Club : IVipClub
    {
        private Action? changed;

        public bool Purchased { get; private set; }
        public VipClubType Type => VipClubType.Permanent;
        public float OfflineIncomeModifier => 1;
        public GameTimestamp? DayToAddCoupons => null;
        public bool ManagerCardClaimed => true;
        public void SetPurchased(bool value, bool restore) { }
        public void ClaimCard() { }
        public float OrderRewardModifier => 1;
        public bool AdRestrictionsState => false;

        public void SetOnPurchasedStateChangedCallback(Action callback) => changed += callback;

        public void Change(bool purchased)
        {
            Purchased = purchased;
            changed!();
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
        public void WelcomeRewardCheatCdToggle(bool value) { }
    }
}
