using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows a price, and turns grey while the player cannot pay it. It compares with the balance that it was told last.</summary>
public abstract class BaseMoneyButton : BaseButton
{
    private static readonly List<BaseMoneyButton> _moneyButtons = [];

    private bool _isForbidden;

    static BaseMoneyButton() => Host.AddReset(nameof(BaseMoneyButton), ResetImpl);

    public enum ForcedState
    {
        No,
        Enabled,
        Disabled,
    }

    protected override bool IsLocked => _isForbidden;

    public double CurrentPrice { get; private set; }

    /// <summary>What the price is for, if the button says so.</summary>
    [field: SceneData] public TextLabel? DescriptionText { get => field ?? Look?.Verb; init; }

    /// <summary>The colour of the currency.</summary>
    internal virtual Tint Tint => Tint.Green;

    /// <summary>Whether it looks as if it could be paid.</summary>
    protected virtual bool IsWithinReach => CanPress;

    /// <summary>How the price is written.</summary>
    protected abstract string MoneyTextPattern { get; }

    protected ButtonLook? Look => ActualButton?.Get<ButtonLook>();

    public static void ResetImpl() => _moneyButtons.Clear();

    public virtual void SetPrice(double value, string moneyText = "")
    {
        CurrentPrice = value;
        UpdateInteractable();
        SetText(string.Format(MoneyTextPattern, Utils.ShortPrice(value)));
    }

    public void SetText(string text)
    {
        if (Look is { } look) look.Label.Text = text;
    }

    /// <summary>Lets the button be pressed, or not, whatever the balance; it still looks as the balance says.</summary>
    public void ForceState(ForcedState state)
    {
        _isForbidden = state == ForcedState.Disabled;
        Enabled = state != ForcedState.Enabled;
        if (!Enabled && ActualButton is not null) ActualButton.Interactable = true;
        UpdateInteractable();
    }

    public override void UpdateInteractable()
    {
        base.UpdateInteractable();
        if (Look is not { } look) return;
        look.IsOff = !IsWithinReach;
        if (DescriptionText is { } text && text != look.Verb) text.Style = look.Label.Style;
    }

    protected static IEnumerable<T> All<T>() where T : BaseMoneyButton => _moneyButtons.OfType<T>();

    protected static void UpdateAll<T>() where T : BaseMoneyButton
    {
        foreach (var button in All<T>()) button.UpdateInteractable();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _moneyButtons.Add(this);
    }

    protected override void OnDestroy() => _moneyButtons.Remove(this);
}
