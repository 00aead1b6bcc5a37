using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A button of the game: while another one is held or waits for an answer, it takes no clicks.</summary>
public abstract class BaseButton : Component
{
    /// <summary>Raised by a click that counts.</summary>
    public readonly Listeners onClick = new();

    [SceneData] private readonly Button? _actualButton;
    [SceneData] private bool _interactable = true;

    static BaseButton() => Host.AddReset(nameof(BaseButton), Reset);

    /// <summary>While it is set, only this one takes clicks.</summary>
    public static BaseButton? PressedNow { get; set; }

    /// <summary>The button that the player sees.</summary>
    public Button? ActualButton { get => _actualButton; init => _actualButton = value; }

    /// <summary>Whether the button's owner allows clicks.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            UpdateInteractable();
        }
    }

    public virtual bool CanPress => _interactable;

    /// <summary>A lesson keeps it from being pressed, although it looks as ever.</summary>
    protected virtual bool IsLocked => false;

    /// <summary>Forgets the buttons of a scene that ends.</summary>
    public static void Reset()
    {
        BaseMoneyButton.ResetImpl();
        RewardAdButton.ResetImpl();
        PressedNow = null;
    }

    public virtual void UpdateInteractable()
    {
        if (Enabled && _actualButton is not null) _actualButton.Interactable = CanPress;
    }

    protected override void OnCreate()
    {
        _actualButton?.Clicked.Add(Click);
        UpdateInteractable();
    }

    protected virtual void OnClickImpl() => onClick.Raise();

    private void Click()
    {
        if (!CanPress || IsLocked || (PressedNow.Exists() && PressedNow != this)) return;
        OnClickImpl();
        AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
    }
}
