using Velmora.Engine;

namespace Velmora.Game;

public partial class ActivateWarehousePanelButton
{
    private string _plate = "";
    private Phrase _use;

    /// <summary>Puts a new one on a tile; on a small tile the time stands in place of the name.</summary>
    internal static T On<T>(HudTile tile, Phrase name, Phrase use, bool isSmall = false) where T : ActivateWarehousePanelButton, new()
    {
        var face = tile.Face;
        var timer = isSmall ? face.Box("timer").Inset() : face.Timer("0").At(0, 40, from: Corner.Bottom).Get<Area>()!;
        var button = new T
        {
            _plate = isSmall ? "hud/tile.small" : "hud/dock",
            _use = use,
            _timerObject = timer,
            _timerText = isSmall ? timer.Label(size: 30).Across(-8, -8, -8, 42, Corner.Bottom) : timer.Get<Sign>()!.Label,
            _completedOrderIcon = tile.Badge(),
            _orderProgressFill = face.Bar(height: 26, textSize: 28).Across(56, 40, 10, from: Corner.Bottom),
            _tooltip = TooltipButton.Lock(tile, name, use),
            _createdOrdersIcon = tile.Badge(""),
        };
        // Without the van, the bar would seem to say how full the warehouse is.
        button._orderProgressFill.AsArea().Icon("transport/van.blue", 66).At(-56, -4, from: Corner.Left);
        foreach (var part in (Component[])[timer, button._completedOrderIcon, button._orderProgressFill, button._tooltip])
            part.Object.SetActive(false);
        return button;
    }

    private void SetBgIconSprite(string ground) =>
        Get<HudTile>()!.Face.Get<Image>()!.Sprite = Get<HudTile>()!.Face.Theme.Sprite(_plate == "hud/dock" ? _plate + ground : _plate);
}
