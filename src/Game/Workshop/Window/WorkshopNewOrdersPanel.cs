/*
 * Shows the offered orders as a row of buttons and the chosen one in detail. SetOrdersList stores
 * the offers and draws the buttons, then SetOrderValue draws the details; a press on a client's
 * button leads to SetOrderValue as well. Both rely on the stored list and the selected index,
 * which is also what the accept button reports.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The clients with their orders, and the details of the chosen one.</summary>
public sealed partial class WorkshopNewOrdersPanel : Component
{
    private static readonly AdInfo RefreshAdvert = new(AdInfo.AdType.Rewarded, "workshop", "refresh order", "refresh order");

    private readonly List<OrderBtn> _ordersButtons = [];
    private BlueprintHeadline _headline = null!;
    private WorkshopRequiredMaterialsPanel _requiredMaterials = null!;
    private Area _expressLayout = null!;
    private Bar _timeLeft = null!;
    private TextLabel _timeLimitText = null!;
    private Button _acceptOrderButton = null!;
    private RewardAdButton _regenOrdersButton = null!;
    private IReadOnlyList<OfferStatus> _currentOrders = [];

    public int CurrentOrderSelectedIndex { get; private set; }

    /// <summary>Tells the place of the chosen order.</summary>
    public void SetTakeOrderCallBack(Action<int> callback) => _acceptOrderButton.Clicked.Add(() => callback(CurrentOrderSelectedIndex));

    public void SetOnRegenerateOrdersAction(Action<AdWatchResult> callback) => _regenOrdersButton.SetWatchAdListener(RefreshAdvert, callback);

    public void LockAdvert(GameTimestamp? until) => _regenOrdersButton.SetEndTime(until);

    /// <param name="isNewSet">Its first order is chosen.</param>
    public void SetOrdersList(IReadOnlyList<OfferStatus> orders, bool isNewSet)
    {
        // Stored before anything is chosen, since SetOrderValue looks the order up in this list
        // and not in the argument.
        _currentOrders = orders;
        // Buttons and offers are paired by place, and the pairing ends with the shorter of the
        // two.
        foreach (var (button, (order, client, _, _, _)) in _ordersButtons.Zip(orders))
            button.Show($"workshop/client.{client}", LookOf(order).Model, order.IsExpress ? "×2" : "", Tint.Red);
        if (isNewSet) _ordersButtons[0].Choose();
        // A refresh of the same set keeps the player's choice and redraws it with the new times
        // and amounts. The kept index must still lie within the new list, or the lookup throws.
        SetOrderValue(isNewSet ? 0 : CurrentOrderSelectedIndex);
    }

    /// <summary>
    /// Data is read for an unlocked order only; a locked one gets the common locked look, so its
    /// blueprint is not given away.
    /// </summary>
    private static BlueprintInfoItem LookOf(OrderHeadline order) => order.IsLocked ? BlueprintLooks.Locked : BlueprintLooks.Of(order.Data.Name);

    private static Phrase Hours(long seconds) => Phrase.Time(seconds, TimeFormatter.TimeType.Hours);

    private void SetOrderValue(int index)
    {
        CurrentOrderSelectedIndex = index;
        var order = _currentOrders[index];
        _headline.Show(order.Headline);
        _requiredMaterials.Show(order.Need, order.Gathered.AtMost(order.Need));
        _expressLayout.SetActiveOptimize(order.Headline.IsExpress);
        _timeLeft.Show(order.Available.Share);
        _timeLeft.Label.Say("order.upperheader.available", Hours(order.Available.Left));
        // Two different times are shown: CompletionTime here is the limit of an express order,
        // while the accept button below names the Duration.
        _timeLimitText.Say("order.lowerheader.oncompletiontime", Hours(order.CompletionTime));
        _acceptOrderButton.Interactable = !order.Headline.IsLocked;
        _acceptOrderButton.Say(order.Headline.IsLocked
            ? "locked.order.workshop"
            : Phrase.Of("accept.workshop", Phrase.Plain("{0} {1}", Money.Icon("line/clock"), Hours(order.Duration))));
    }
}
