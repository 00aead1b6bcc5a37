using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows every manager card of the city, sorted into tabs.</summary>
[Window]
public sealed partial class ManagersWindow : PanelBase
{
    private TabBar _switches = null!;
    private Area _foot = null!;
    private Sign _managerPoints = null!, _hireMoreSticker = null!;
    private Button _hireMoreButton = null!;

    public ManagersWindowTab CommonTab { get; private set; } = null!;
    public ManagersWindowTab SalesTab { get; private set; } = null!;
    public ManagersWindowTab ParkTab { get; private set; } = null!;
    public ManagersWindowTab LegendaryTab { get; private set; } = null!;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    /// <summary>Shows the button that leads to more managers.</summary>
    public void SetOnHireMoreButtonCallback(Action callback)
    {
        _foot.Object.SetActive(true);
        _hireMoreButton.Clicked.Add(callback);
    }

    /// <summary>Calls for attention on each tab with a text that is not empty.</summary>
    public void SetStickers(params ReadOnlySpan<string> texts)
    {
        for (int tab = 0; tab < texts.Length; tab++) _switches.SetBadge(tab, texts[tab]);
    }

    public void SetFreeLootboxes(string count) => _hireMoreSticker.Text = count;

    public void SetManagerPoints(string amount) => _managerPoints.Text = amount;
}
