using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Pays tasks, and shows their rewards one after the other. A box is filled when its turn comes; until then it is saved as owed.</summary>
internal sealed class TaskRewards(Component routines, IDataBase db)
{
    /// <summary>Moves of the dice game for a whole group of an event's tasks.</summary>
    public const int MovesForGroup = 2;

    private const string Source = "achievements", Free = "free";

    [Inject] private ISoftCurrency _soft = null!;
    [Inject] private IHardCurrency _hard = null!;
    [Inject] private IManagerPointCurrency _managerCoins = null!;
    [Inject] private IMedalCurrency _medals = null!;
    [Inject] private IMiniGameTicketsCurrency _tickets = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IPlayerOfficeInventory _office = null!;
    [Inject] private ILootboxes _lootboxes = null!;
    [Inject] private IDiceGame _diceGame = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private RewardEffectContainer _effects = null!;

    /// <summary>IDs of boxes, parted by spaces.</summary>
    private readonly DbValue<string> _owedBoxes = new(db, "tasks.pendingLootboxes", "", SaveType.CityDependent);

    private readonly List<(double Amount, string Kind)> _unseen = [];
    private bool _isShowing;

    private string City => _cityEvents.CurrentCityEvent.LowerName();

    private List<string> OwedBoxes => [.. _owedBoxes.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries)];

    /// <summary>Those that were still owed when the game last ended.</summary>
    public void OpenLeftBoxes()
    {
        _unseen.AddRange(OwedBoxes.Select(static box => (1d, box)));
        if (_unseen.Count > 0) _updates.On(() => QuietMoment.HasCome(_tutorial, _welcome), Show, once: true);
    }

    public void ForgetIn(CityEventType city) => _owedBoxes.SaveIn(city, "");

    public void Pay(TaskEntity task)
    {
        foreach (var (kind, amount) in task.Rewards)
        {
            if (!Has(kind, "office")) _unseen.Add((amount, Has(kind, ".manager") ? LootKeys.Of(LootKeys.ManagerCard, kind) : kind));
            Grant(kind, amount, $"{task.TaskNumber}");
        }
        AutoSaver.SaveSoon();
        Show();
    }

    public void PayGroup()
    {
        _diceGame.CollectGameMoves(MovesForGroup);
        _analytics.OnDiceGameMoveCollect(Source, City, Source, MovesForGroup);
        _effects.EnableRewardEffect(MovesForGroup, TaskRewardType.DiceGameMove);
    }

    private static bool Has(string kind, string word) => kind.Contains(word, StringComparison.OrdinalIgnoreCase);

    private void Grant(string kind, double amount, string task)
    {
        int count = (int)amount;
        if (Has(kind, "soft")) _soft.AddSoftCurrency("TBD", "TBD", amount);
        else if (Has(kind, "lootbox")) OweBox(kind, task);
        else if (Has(kind, "managerCoins")) _managerCoins.AddManagerPointCurrency(_cityEvents.InEventCity ? City : Source, Source, task, count, Free, true);
        else if (Has(kind, ".manager")) _managers.GetManagerByID(kind)?.CollectCards(count);
        else if (kind.Contains("BM", StringComparison.Ordinal)) GrantMaterial(isFirst: kind.Contains('1'), count, task);
        else if (Has(kind, "miniGameTickets")) _tickets.AddMiniGameTicketsCurrency(Source, task, Free, count);
        else if (Has(kind, "office")) _office.ClaimPlayerOfficeReward(kind, count, _unseen);
        else if (kind == "Hard") _hard.AddHardCurrency(Source, Source, task, count, Free);
        else if (kind == "Print") _workshop.AddAllBlueprintFragments($"Print{count}");
        else if (kind == "PrestigeMedals") _medals.AddMedalCurrency(Source, Source, task, count);
    }

    private void OweBox(string id, string task)
    {
        _owedBoxes.Save($"{_owedBoxes.Value} {id}");
        var (group, action) = _cityEvents.InEventCity ? ($"event {City}", "reward task") : (Source, Source);
        _analytics.OnLootboxAction(group, action, task, id, 1, Free);
    }

    private void GrantMaterial(bool isFirst, int count, string task)
    {
        _workshop.AddPurchasedMaterials(isFirst ? ProductType.BuildMaterial1 : ProductType.BuildMaterial2, count);
        _analytics.OnBuildingMaterial(true, Source, Source, task, isFirst ? count : 0, isFirst ? 0 : count);
    }

    private void Show()
    {
        if (!_isShowing) routines.Run(ShowUnseen());
    }

    private IEnumerator ShowUnseen()
    {
        _isShowing = true;
        while (_unseen.Count > 0)
        {
            var (amount, kind) = _unseen[0];
            _unseen.RemoveAt(0);
            if (Has(kind, "lootbox")) OpenBox(kind);
            else _effects.EnableRewardEffect(amount, kind);

            // A lesson may begin between two rewards, and would lie over the buttons of a box.
            while (QuietMoment.IsRewardShowing || _tutorial.IsShowingTutorial) yield return null;
        }
        _isShowing = false;
    }

    /// <summary>One that the sheets do not know any more holds up no other.</summary>
    private void OpenBox(string id)
    {
        var owed = OwedBoxes;
        owed.Remove(id);
        _owedBoxes.Save(string.Join(' ', owed));
        Isolated.Run(() => _lootboxes.Open(id, LootboxActionBy.free, null, noAnim: false));
    }
}
