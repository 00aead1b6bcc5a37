using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Hovers over a place where something can be built: a picture of it on its price, grey while the money is short. A tap on it
/// counts as one on its place.
/// </summary>
public sealed class BuyBuildingIconView : SoftMoneyButton
{
    /// <summary>World units for one of the interface.</summary>
    private const float Scale = .065f;

    private const float Height = 8;

    [SceneData] private Image? _buttonRenderer;

    /// <summary>Makes a hidden one; its object is to be shown while the place is for sale.</summary>
    /// <param name="icon">What can be built there.</param>
    public static BuyBuildingIconView Build(SceneObject place, string icon)
    {
        var canvas = Canvas.InWorld("price", place, Scale);
        canvas.Rect.LocalPosition = new(0, Height, 0);
        canvas.Pose.Angles = MainCameraView.Angles;
        var price = Area.On(canvas, Theme.Factory).Price<BuyBuildingIconView>().At(0, 0, from: Corner.Middle);
        var bubble = Area.On(price.Object, Theme.Factory).Plate("hud/bubble").At(0, -92, from: Corner.Top);
        price._buttonRenderer = bubble.In(Theme.Here).Icon(icon, 92).At(0, 8, from: Corner.Top);
        foreach (var graphic in price.Object.GetAllBelow<Graphic>(inactiveToo: true)) graphic.TakesHits = false;
        price.Object.Layer = place.Layer;
        price.Object.Add(new BoxCollider { Centre = new(0, 50, 0), Size = new(230, 220, 10) });
        price.Object.SetActive(false);
        return price;
    }

    public override void UpdateInteractable()
    {
        base.UpdateInteractable();
        if (_buttonRenderer is not null) _buttonRenderer.Material = CanPress && ActualButton!.Interactable ? null : ButtonLook.Grey;
    }
}
