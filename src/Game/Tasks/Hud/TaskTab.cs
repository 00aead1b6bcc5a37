using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How much a task asks for the player's attention.</summary>
internal enum TaskUrgency
{
    Absent,
    Claimed,
    Open,
    Done,
}

/// <summary>Stands for the card of a task: its picture, how far it has come, and whether its reward waits.</summary>
internal sealed class TaskTab
{
    private const float Width = 104, Height = 100;

    private readonly HudTile _tile;
    private readonly SceneObject _sheet;
    private readonly TaskIconButton _card;
    private readonly Bar _bar;
    private readonly Sign _badge;
    private readonly Image _tick;
    private TaskProgress? _shown;

    /// <param name="sheet">Holds the card, and is hidden while another lies in front.</param>
    public TaskTab(HudTile tile, SceneObject sheet, TaskIconButton card)
    {
        (_tile, _sheet, _card) = (tile.Sized(Width, Height), sheet, card);
        _bar = tile.Face.Bar(height: 20).Across(16, 17, 16, from: Corner.Bottom);
        _badge = tile.Badge("");
        _tick = tile.Face.RaisedIcon("sign/tick", 52).At(-10, -12, from: Corner.TopRight).Hidden();
    }

    public Button Button => _tile.Button;

    public TaskUrgency Urgency { get; private set; }

    public void SetInFront(bool state)
    {
        _sheet.SetActive(state);
        _tile.Face.Get<Image>()!.Sprite = Sprites.Get(state ? "hud/tile.chosen" : "hud/tile.small");
    }

    /// <summary>Shows what its card shows, and tells whether the urgency has changed.</summary>
    public bool Follow()
    {
        var before = Urgency;
        Urgency = UrgencyOf(_card);
        _tile.Object.SetActive(Urgency != TaskUrgency.Absent);
        _tile.Icon.Sprite = _card.Picture;
        if (_card.Progress is { } progress && progress != _shown) Show(progress);
        return Urgency != before;
    }

    private static TaskUrgency UrgencyOf(TaskIconButton card) => card switch
    {
        { Object.ActiveSelf: false } or { Progress: null } => TaskUrgency.Absent,
        { Progress.Status: TaskStatus.RewardClaimed } => TaskUrgency.Claimed,
        { CanClaim: true } => TaskUrgency.Done,
        _ => TaskUrgency.Open,
    };

    private void Show(TaskProgress progress)
    {
        _shown = progress;
        _bar.Show(progress.Share);
        _badge.Text = _card.CanClaim ? "!" : "";
        _tick.Object.SetActive(progress.Status == TaskStatus.RewardClaimed);
    }
}
