/*
 * Builds one client button with its picture, a pointer that starts hidden and a corner sticker.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class OrderBtn : ILayout
{
    public void Build(Area area)
    {
        area.AsRow().Object.Add(new SizeFitter { Width = true, Height = true });
        // The ToggleGroup must already exist on an object above, as Row arranges before adding
        // buttons.
        _orderBtn = area.Choice("person/clerk", area.Object.GetAbove<ToggleGroup>()!);
        _clientIcon = _orderBtn.Get<ChoiceLook>()!.Icon;
        _pointer = area.Icon("well/point", 60).At(0, -50, from: Corner.Bottom);
        _pointer.Object.SetActive(false);
        _corner = area.Sticker("").At(-12, -14, from: Corner.TopRight);
    }
}
