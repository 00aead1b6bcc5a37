/*
 * Shows the player's currencies as pills and sorts them by location between a row and a menu.
 * SetLocation stores the location and calls Init, which moves the pills, gives them back the sizes
 * noted in OnCreate and refreshes the tickets. The setters write finished texts into the pills
 * whether these are in sight or not. A plus button rolls the menu up before it runs its callback.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The money of the place where the player is and the crystals lie side by side; everything else lies in a menu.</summary>
public sealed partial class CurrencyPanelView : Component, ILayout
{
    private const string _infinitySign = "    ∞";

    /// <summary>
    /// The size a pill had when it was built, by its rect; Init sets it again after pills have
    /// moved between row and menu.
    /// </summary>
    private readonly Dictionary<UiRect, Vector2> _defaultSizes = [];
    private Area _layout = null!;
    private CurrenciesDropdown _currenciesDropdown = null!;
    private Pill _softItem = null!, _parkSoftItem = null!, _hardItem = null!, _managerCoinsItem = null!, _medalsItem = null!, _ticketsItem = null!;
    private Pill _buildMat1Item = null!, _buildMat2Item = null!, _dicesItem = null!, _miniGameTicketsItem = null!;

    /// <summary>
    /// Each of these three may be null; the checks below then come out false, which means no park,
    /// no materials and no event.
    /// </summary>
    [Inject] private IParkCityState? _parkCityState = null;
    [Inject] private IWorkshop? _workshop = null;
    [Inject] private ICityEvents? _cityEvents = null;
    private IVipClub? _vipClub;
    private GameLocation _currentLocation;
    private string _tickets = "0";
    /// <summary>
    /// Kept because Init puts the entry into the menu again and has to say whether it shows.
    /// </summary>
    private bool _miniGameButtonState;

    /// <summary>False for a newcomer, to whom the buttons that lead to more money would be deaf.</summary>
    public bool OffersMore
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var item in (Pill[])[_softItem, _hardItem, _managerCoinsItem]) item.Plus.Object.SetActive(value);
            // The plus of the tickets also depends on membership, so it is settled there and not
            // in the loop above.
            UpdateAdCouponsState();
        }
    } = true;

    internal SceneObject MedalsHint { get; private set; } = null!;

    /// <summary>Puts every currency where it belongs now.</summary>
    public void Init(IVipClub? vipClub)
    {
        // Init runs again with each change of location, yet the callback must be registered only
        // once. The first club that is not null is kept, and later ones are ignored.
        if (_vipClub is null && vipClub is not null)
        {
            _vipClub = vipClub;
            vipClub.SetOnPurchasedStateChangedCallback(UpdateAdCouponsState);
        }
        if (_currentLocation == GameLocation.Park) ArrangeForPark();
        else ArrangeForFactory();
        // Comes after the arranging, so this entry lies above the others in either location.
        _currenciesDropdown.AddChild(_miniGameTicketsItem, _miniGameButtonState);
        foreach (var (rect, size) in _defaultSizes) rect.Size = size;
        UpdateAdCouponsState();
    }

    public void SetLocation(GameLocation location)
    {
        // Has to be stored before Init, which chooses the arrangement by it.
        _currentLocation = location;
        Init(_vipClub);
        // Has to follow Init, because ArrangeForPark switches this pill off. With the park locked,
        // or in the city of an event, it stays hidden.
        _parkSoftItem.Object.SetActive(IsParkOpen);
    }

    /// <summary>Money in the closed menu flies to the button that opens it.</summary>
    public void Receive(FlyingMoneyEffectHolder rewards)
    {
        (Pill Item, string[] Types)[] counters =
        [
            (_softItem, ["soft"]), (_parkSoftItem, ["parksoft"]), (_hardItem, ["hard"]),
            (_managerCoinsItem, ["managercoins"]), (_medalsItem, ["medals", "prestigemedals"]), (_ticketsItem, ["adskipticket"]),
            (_miniGameTicketsItem, ["MinigameTickets"]), (_dicesItem, ["dicegamemove", "cubes"]),
            (_buildMat1Item, ["BuildMaterial1", "BM1"]), (_buildMat2Item, ["BuildMaterial2", "BM2"]),
        ];
        // The target is looked up when the effect asks for it, not now, since a pill can move or
        // vanish in between. Several type names may lead to one pill.
        foreach (var (item, types) in counters)
            foreach (string type in types) rewards.Add(type, () => item.Object.ActiveInScene ? item.Icon.Rect : _currenciesDropdown.Button);
    }

    /// <summary>False when it is closed already.</summary>
    public bool TryCloseMenu() => _currenciesDropdown.TryMinimize();

    public void SetSoftValue(string value) => _softItem.Amount.Text = value;

    public void SetParkSoftValue(string value) => _parkSoftItem.Amount.Text = value;

    public void SetHardValue(string value) => _hardItem.Amount.Text = value;

    public void SetManagerPointsValue(string value) => _managerCoinsItem.Amount.Text = value;

    public void SetMedalValue(string value) => _medalsItem.Amount.Text = value;

    public void SetMiniGameTiketsAmount(string value) => _miniGameTicketsItem.Amount.Text = value;

    public void SetBuildMat1Value(string value) => _buildMat1Item.Amount.Text = value;

    public void SetBuildMat2Value(string value) => _buildMat2Item.Amount.Text = value;

    public void SetDicesValue(string value) => _dicesItem.Amount.Text = value;

    /// <summary>Members of the club need none; the number shows again when they leave it.</summary>
    public void SetTicketsValue(string value)
    {
        _tickets = value;
        UpdateAdCouponsState();
    }

    public void UpdateAdCouponsState()
    {
        // Called whenever the number, the membership or OffersMore changes. A member sees the sign
        // and no plus, a newcomer the number without a plus, and anyone else both number and plus.
        // Without a club nobody is a member.
        bool isMember = _vipClub is { Purchased: true };
        _ticketsItem.Amount.Text = isMember ? _infinitySign : _tickets;
        _ticketsItem.Plus.Interactable = !isMember;
        _ticketsItem.Plus.Object.SetActive(!isMember && OffersMore);
    }

    public void SetActiveMiniGameTicketsButton(bool state)
    {
        _miniGameButtonState = state;
        _miniGameTicketsItem.Object.SetActive(state);
    }

    public void SetSoftCurrencyAddButtonCallback(Action callback) => Add(_softItem, callback);

    public void SetHardCurrencyAddButtonCallback(Action callback) => Add(_hardItem, callback);

    public void SetManagerCoinsAddButtonCallback(Action callback) => Add(_managerCoinsItem, callback);

    public void SetParkSoftCurrencyAddButtonCallback(Action callback) => Add(_parkSoftItem, callback);

    public void SetAdCouponsAddButtonCallback(Action callback) => Add(_ticketsItem, callback);

    public void SetDicesAddButtonCallback(Action callback) => Add(_dicesItem, callback);

    public void SetMoveToMiniGameButtonCallback(Action callback) => Add(_miniGameTicketsItem, callback);

    protected override void OnCreate()
    {
        ViewHolder.AddView(this, 0);
        foreach (var item in (Pill[])
        [
            _softItem, _hardItem, _managerCoinsItem, _medalsItem, _parkSoftItem, _ticketsItem, _miniGameTicketsItem, _buildMat1Item, _buildMat2Item,
        ])
            _defaultSizes[item.Rect] = item.Rect.Size;
    }

    private bool InEventCity => _cityEvents is { InEventCity: true };

    /// <summary>
    /// An unlocked park still counts as closed while the player is in the city of an event.
    /// </summary>
    private bool IsParkOpen => _parkCityState is { IsParkUnlocked: true } && !InEventCity;

    /// <summary>
    /// For a pill in the row the menu is usually closed already, and TryMinimize then does nothing.
    /// </summary>
    private void Add(Pill item, Action callback) => item.Plus.Clicked.Add(() =>
    {
        _currenciesDropdown.TryMinimize();
        callback();
    });

    private void ArrangeForPark()
    {
        _currenciesDropdown.AddChild(_softItem, true);
        // Coming from the factory, the park money still lies in the menu, and the soft money takes
        // over its position there. If the park money is in the row already, the parents differ and
        // the soft money stays on top.
        if (_parkSoftItem.Object.Parent == _softItem.Object.Parent) _softItem.Object.SiblingIndex = _parkSoftItem.Object.SiblingIndex;
        PutFirst(_parkSoftItem);
        _parkSoftItem.Object.SetActive(false);
    }

    /// <summary>Each goes to the top of the menu, so the last one lies first.</summary>
    private void ArrangeForFactory()
    {
        // Dice need the city of an event and materials need its absence, so the two never show
        // together. With the park open and the workshop completed, the order from the top is
        // manager coins, medals, park money, material 1, material 2.
        bool hasMaterials = _workshop is { IsCompleted: true } && !InEventCity;
        Place(_dicesItem, InEventCity);
        Place(_buildMat2Item, hasMaterials);
        Place(_buildMat1Item, hasMaterials);
        if (IsParkOpen) _currenciesDropdown.AddChild(_parkSoftItem, true);
        _currenciesDropdown.AddChild(_medalsItem, true);
        _currenciesDropdown.AddChild(_managerCoinsItem, true);
        PutFirst(_softItem);
    }

    /// <summary>
    /// A hidden entry keeps its parent and position; only a shown one moves to the top.
    /// </summary>
    private void Place(Pill item, bool isShown)
    {
        if (isShown) _currenciesDropdown.AddChild(item, true);
        else item.Object.SetActive(false);
    }

    /// <summary>
    /// The crystals are never moved out of the row, so whatever is put first here stands before
    /// them.
    /// </summary>
    private void PutFirst(Pill item)
    {
        item.Object.SetParent(_layout.Object);
        item.Object.PlaceFirst();
    }
}
