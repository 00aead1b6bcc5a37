/*
 * Shows the state of the workshop on its button: a countdown, a mark for a finished job, a call
 * for attention and two stickers. Initialize adds the stickers, so it has to run before Show or
 * ShowManagersSticker. Show compares each status with the last one and touches the interface only
 * when something differs.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the workshop's button tells.</summary>
/// <param name="SecondsLeft">Of what is being built.</param>
public readonly record struct WorkshopHudStatus(
    bool CallsForAttention = false, long? SecondsLeft = null, bool CanClaim = false, bool CanUpgradeBlueprint = false);

/// <summary>Opens the workshop, and shows what goes on there.</summary>
public sealed class ActivateWorkshopButton : ActivateWarehousePanelButton
{
    private Area _managersAttentionIcon = null!, _blueprintsAttentionIcon = null!;
    /// <summary>
    /// Null until the first Show, which therefore differs from any status and sets everything once.
    /// </summary>
    private (bool IsUsable, WorkshopHudStatus Status)? _shown;

    public override void Initialize()
    {
        base.Initialize();
        _managersAttentionIcon = AddSticker("menu/managers", top: -Gap.Small);
        _blueprintsAttentionIcon = AddSticker("reward/fragment", top: Gap.Wide);
    }

    public void Show(bool isUsable, WorkshopHudStatus status)
    {
        if (_shown == (isUsable, status)) return;
        // Compared separately, so the ticking seconds do not set the interactable state again.
        if (_shown?.IsUsable != isUsable) SetInteractable(isUsable);
        _shown = (isUsable, status);
        // The text is written before the timer is switched on, so it does not appear with an old
        // time.
        if (status.SecondsLeft is { } seconds) UpdateTimerText(seconds);
        SetTimerActive(status.SecondsLeft is not null);
        SetCompletedIconActive(status.CanClaim);
        SetCreatedOrdersCountIconActive(status.CallsForAttention, status.CallsForAttention || status.CanClaim);
        CreatedOrdersIcon.Label.Text = "!";
        _blueprintsAttentionIcon.SetActiveOptimize(status.CanUpgradeBlueprint);
    }

    /// <summary>
    /// Kept out of the compared status; the caller sets this sticker on its own.
    /// </summary>
    public void ShowManagersSticker(bool state) => _managersAttentionIcon.SetActiveOptimize(state);

    /// <summary>What it waits for while it is locked; both are keys.</summary>
    public void SetTooltipText(string textID, string parameterID) => Tooltip.Say(Phrase.Of(textID, Phrase.Of(parameterID)));

    public override void UpdateTimerText(long seconds) => TimerText.Say(Phrase.Time(seconds, TimeFormatter.TimeType.Hours));

    private Area AddSticker(string icon, float top)
    {
        // Both stickers share the left offset and the size, and differ in the top offset only.
        // They start hidden.
        const float Size = 52;
        var sticker = Get<HudTile>()!.Face.Plate("badge").At(-Gap.Small, top, Size, Size);
        sticker.Icon(icon, Size).Inset(Gap.Tight, Gap.Tight, Gap.Tight, Gap.Tight);
        return sticker.Hidden();
    }
}
