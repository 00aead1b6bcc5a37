using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Welcomes the player to a new tier, and leads to its gift.</summary>
[Window]
public sealed class NewTierWindow : PanelBase, ILayout
{
    private const float Width = 1036;

    private PrestigePanelView _tier = null!;
    private Button _giftButton = null!;

    public void Build(Area area)
    {
        area.Rays(0, 0, .12f);
        // As wide as the window in which the tier was built, so that its card looks the same.
        var frame = area.Window("moved.prestige", Width).WithoutCloseButton().At(0, 40, from: Corner.Middle).FitHeight();
        var body = frame.Content.FitHeight().Column(Gap.Wide, new Padding(Gap.Large, Gap.Large, Gap.Wide, Gap.Wide));
        _tier = body.Add<PrestigePanelView>();
        _giftButton = body.Button("gift.prestige", Tint.Yellow, size: ButtonSize.Main).Named("gift");
    }

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
        _giftButton.Clicked.Add(Close);
    }

    /// <summary>Opens once in a scene, since every move begins a new one.</summary>
    public void Activate(int tier, PrestigeDataContainer data, IWorkshop workshop)
    {
        _tier.ShowArrival(tier, data, workshop);
        Activate();
        AudioController.CallTrigger(AudioController.EventFanfareTrigger);
    }
}
