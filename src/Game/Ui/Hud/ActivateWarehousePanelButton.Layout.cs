/*
 * Builds the button on a given tile and changes the background of that tile. On fills the fields
 * that the rest of the class drives, and the _plate chosen there decides whether SetBgIconSprite
 * has any variants to choose from.
 */
using Velmora.Engine;

namespace Velmora.Game;

public partial class ActivateWarehousePanelButton
{
    private string _plate = "";

    /// <summary>Puts a new one on a tile; on a small tile the time stands in place of the name.</summary>
    internal static T On<T>(HudTile tile, Phrase name, Phrase use, bool isSmall = false) where T : ActivateWarehousePanelButton, new()
    {
        var face = tile.Face;
        var timer = isSmall ? face.Box("timer").Inset() : face.Timer("0").At(0, 40, from: Corner.Bottom).Get<Area>()!;
        var button = new T
        {
            _plate = isSmall ? "hud/tile.small" : "hud/dock",
            _timerObject = timer,
            _timerText = isSmall ? timer.Label(size: 30).Across(-8, -8, -8, 42, Corner.Bottom) : timer.Get<Sign>()!.Label,
            _completedOrderIcon = tile.Badge(),
            _orderProgressFill = face.Bar(height: 26, textSize: 28).Across(16, 40, 16, from: Corner.Bottom),
            _tooltip = TooltipButton.Lock(tile, name, use),
            _createdOrdersIcon = tile.Badge(""),
        };
        // These parts stay hidden until a setter of the button asks for them.
        foreach (var part in (Component[])[timer, button._completedOrderIcon, button._orderProgressFill, button._tooltip])
            part.Object.SetActive(false);
        return button;
    }

    /// <summary>
    /// Only the dock plate has grounds: ".yellow" gives "hud/dock.yellow", while a small tile keeps
    /// "hud/tile.small" whatever is passed.
    /// </summary>
    private void SetBgIconSprite(string ground) =>
        Get<HudTile>()!.Face.Get<Image>()!.Sprite = Get<HudTile>()!.Face.Theme.Sprite(_plate == "hud/dock" ? _plate + ground : _plate);
}
