using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A manager's card, wherever one is shown. A click opens the manager's window.</summary>
public sealed partial class ManagerPanel : Component
{
    private static Action<string>? _openManagerWindowCallback;
    private static Func<IManager, bool>? _callsForAttention;

    private PortraitCard _card = null!;
    private Button _button = null!;
    private Sign _attentionSticker = null!;

    static ManagerPanel() => Host.AddReset(nameof(ManagerPanel), static () => (_openManagerWindowCallback, _callsForAttention) = (null, null));

    public IManager? Manager { get; private set; }

    /// <summary>Shows a card that can be won or bought: in colour, and without the player's level.</summary>
    public bool IsCardOfferPanel { get; set; }

    public static void SetOpenWindowCallback(Action<string>? callback) => _openManagerWindowCallback = callback;

    /// <param name="rule">Holds for all cards, wherever they are shown.</param>
    public static void SetCallForAttention(Func<IManager, bool> rule) => _callsForAttention = rule;

    public static void OpenWindowOf(IManager? manager)
    {
        if (manager is not null) _openManagerWindowCallback?.Invoke(manager.ID);
    }

    /// <summary>There is a level to buy or a reward to take.</summary>
    public static bool CallsForAttention(IManager manager) => _callsForAttention?.Invoke(manager) == true;

    public void Initialize(IManager manager)
    {
        Manager = manager;
        Refresh();
    }

    public void Refresh()
    {
        if (Manager is null) return;
        _card.Show(Manager, "lvl.managers", IsCardOfferPanel);
        _attentionSticker.Object.SetActive(!IsCardOfferPanel && CallsForAttention(Manager));
    }

    protected override void OnCreate() => _button.Clicked.Add(() => OpenWindowOf(Manager));
}

internal static class ManagerPortraits
{
    /// <summary>Before the managers have come into the game, a face answers a click with the time of their arrival.</summary>
    public static void SayWhenTheyCome(this Area face) =>
        Refusal.Over(face, "locked.managers", static () => !ManagerPanelsController.IsManagerTutorialCompleted);

    /// <summary>Who is not hired is grey and has no level.</summary>
    public static void Show(this PortraitCard card, IManager manager, string levelKey, bool asOffer = false)
    {
        card.Rarity = manager.CardRarity.Look();
        card.Portrait.Sprite = Sprites.Get(manager.IconID);
        card.Portrait.SetGrayscale(manager.Level == 0 && !asOffer);
        card.Name.Say(manager.NameID);
        card.Level.Say(manager.Level == 0 || asOffer ? default : Phrase.Of(levelKey, manager.Level));
    }
}
