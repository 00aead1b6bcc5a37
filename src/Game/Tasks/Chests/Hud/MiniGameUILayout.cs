using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What lies over the room of the chest: the balances, the cubes, and either the ways to pay or the two gauges of a running game.</summary>
public sealed partial class MiniGameUILayout : Component, ILayout
{
    public const int CubeCount = 12;

    private const int MultiGames = MiniGameController.MultiGames;
    private const string TicketIcon = "ticket/minigame";

    private Button _startSimple = null!, _startMulty = null!;
    private CrystalStart _hardSimple = null!, _hardMulty = null!;
    private MiniGameProgressBar _quantityProgressBar = null!, _qualityProgressBar = null!;
    private Area _startLook = null!, _starts = null!, _sessionLook = null!;
    private Pill _tickets = null!, _crystals = null!;
    private Sign _quantityText = null!;
    private TextLabel _callToPick = null!, _advice = null!;
    private TooltipButton _ticketSources = null!, _startHint = null!;
    private SceneObject _buttonsBlocker = null!;
    private CanvasGroup _head = null!;
    private Tween? _headLeaves;

    public IReadOnlyList<CubeButton> Btns { get; private set; } = [];

    /// <summary>While it is shown, no game can be started by a click.</summary>
    public SceneObject StartButtonsBlocker { get; private set; } = null!;

    public FlyingObject FlyingObject { get; private set; } = null!;

    public Button CloseButton { get; private set; } = null!;

    public UiRect StartSimpleGameButton => _startSimple.Rect;

    /// <summary>Both starts are told whether it is a single game.</summary>
    public void Init(Action<bool> startForTickets, Action<bool> startForHard, Action close)
    {
        _startSimple.Clicked.Add(() => startForTickets(true));
        _startMulty.Clicked.Add(() => startForTickets(false));
        _hardSimple.Init(() => startForHard(true));
        _hardMulty.Init(() => startForHard(false));
        CloseButton.Clicked.Add(close);
    }

    /// <param name="isTicketWaiting">The player can have a ticket for nothing.</param>
    public void SetHardPrices(int simple, int multi)
    {
        _hardSimple.SetPrice(1, simple);
        _hardMulty.SetPrice(MultiGames, multi);
    }

    /// <summary>Crystals are asked only for what the tickets do not cover.</summary>
    public void OnTicketsChanged(int balance)
    {
        _tickets.Amount.Text = $"{balance}";
        Offer(_startSimple, _hardSimple, 1);
        Offer(_startMulty, _hardMulty, MultiGames);

        void Offer(Button forTickets, CrystalStart forHard, int games)
        {
            bool isCovered = balance >= games;
            forTickets.Object.SetActive(isCovered);
            forTickets.Verb.Say(PrizeOf(games));
            forTickets.Text = Money.Of(TicketIcon, Price.Left(balance, games));
            forHard.Offer(!isCovered);
        }
    }

    /// <summary>However much is paid, it is one game.</summary>
    internal static Phrase PrizeOf(int games) => games == 1 ? "miniGame.rewardButton" : Phrase.Of("miniGame.rewardButtons", games);

    /// <summary>Between two games.</summary>
    public void Advise(Phrase advice) => _advice.Say(advice);

    /// <summary>Tells where tickets come from.</summary>
    public void ExplainTickets() => _ticketSources.SetActive(true);

    public void OnCrystalsChanged(int balance)
    {
        _crystals.Amount.Text = Utils.ShortBalance(balance);
        _hardSimple.OnCrystalsChanged(balance);
        _hardMulty.OnCrystalsChanged(balance);
    }

    public void StartGame(int boxCount)
    {
        ShowLook(isRunning: true);
        ShowBoxCount(boxCount);
    }

    public void OnGameFinished()
    {
        ShowLook(isRunning: false);
        HideBoxCount();
        _quantityProgressBar.SetValue(0);
        _qualityProgressBar.SetValue(0);
        foreach (var cube in Btns) cube.ResetCubes();
    }

    public void SetCubesInteractable(bool value)
    {
        _buttonsBlocker.SetActive(!value);
        _callToPick.Object.SetActive(value);
    }

    public void ShowBoxCount(int count) => _quantityText.Text = $"×{count}";

    /// <summary>Nothing hides the chest while it opens, not even its name.</summary>
    public void ClearView()
    {
        HideBoxCount();
        _headLeaves = _head.FadeTo(0, .25);
    }

    public MiniGameProgressBar BarOf(ItemType item) => item == ItemType.Rare ? _qualityProgressBar : _quantityProgressBar;

    /// <summary>For whoever clicks on a cube before he has paid.</summary>
    private void PointAtStarts()
    {
        _starts.Pose.PopUp();
        _startHint.SayOnce("miniGame.first");
    }

    private void HideBoxCount() => _quantityText.Text = "";

    private void ShowLook(bool isRunning)
    {
        _headLeaves?.Kill();
        _head.Alpha = 1;
        _startLook.Object.SetActive(!isRunning);
        CloseButton.Object.SetActive(!isRunning);
        _sessionLook.Object.SetActive(isRunning);
    }
}
