using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the workshop's button tells.</summary>
/// <param name="SecondsLeft">Of what is being built.</param>
public readonly record struct WorkshopHudStatus(bool CallsForAttention = false, long? SecondsLeft = null, bool CanClaim = false, bool CanUpgradeBlueprint = false);

/// <summary>Opens the workshop, and shows what goes on there.</summary>
public sealed class ActivateWorkshopButton : ActivateWarehousePanelButton
{
    private const float StickerSize = 50;

    private Image _managersAttentionIcon = null!, _blueprintsAttentionIcon = null!;
    private (bool IsUsable, WorkshopHudStatus Status)? _shown;

    public override void Initialize()
    {
        base.Initialize();
        var face = Get<HudTile>()!.Face;
        _managersAttentionIcon = face.RaisedIcon("menu/managers", StickerSize).At(-Gap.Small, -Gap.Small).Hidden();
        _blueprintsAttentionIcon = face.RaisedIcon("reward/fragment", StickerSize).At(-Gap.Small, Gap.Wide).Hidden();
    }

    public void Show(bool isUsable, WorkshopHudStatus status)
    {
        if (_shown == (isUsable, status)) return;
        if (_shown?.IsUsable != isUsable) SetInteractable(isUsable);
        _shown = (isUsable, status);
        if (status.SecondsLeft is { } seconds) UpdateTimerText(seconds);
        SetTimerActive(status.SecondsLeft is not null);
        SetCompletedIconActive(status.CanClaim);
        SetCreatedOrdersCountIconActive(status.CallsForAttention, status.CallsForAttention || status.CanClaim);
        CreatedOrdersIcon.Label.Text = "!";
        _blueprintsAttentionIcon.SetActiveOptimize(status.CanUpgradeBlueprint);
    }

    public void ShowManagersSticker(bool state) => _managersAttentionIcon.SetActiveOptimize(state);

    /// <summary>What it waits for while it is locked; both are keys.</summary>
    public void SetTooltipText(string textID, string parameterID) => Tooltip.Say(Phrase.Of(textID, Phrase.Of(parameterID)));

    public override void UpdateTimerText(long seconds) => TimerText.Say(Phrase.Time(seconds, TimeFormatter.TimeType.Hours));
}
