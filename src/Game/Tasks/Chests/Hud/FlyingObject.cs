using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An item that rises from its cube and flies to where it counts. Once hidden it reports no more.</summary>
public sealed class FlyingObject : Component, ILayout
{
    private ChestItemPicture _image = null!;
    private Tween? _flight;

    public void Build(Area area) => _image = area.Add<ChestItemPicture>().At(0, 0, from: Corner.Middle).Hidden();

    /// <param name="target">On the screen.</param>
    public void StartFly(ItemType item, UiRect cube, Vector2 target, Action onFlyStart, Action onLanded)
    {
        Vector2 start = Rect.FromScreen(cube.ScreenMiddle()), end = Rect.FromScreen(target);
        var aside = new Vector2(start.X <= end.X ? 1 : -1, 0) * ChestItemLook.Of(item).Arc;
        var rect = _image.Rect;
        _image.Show(item);
        (_image.Group.Alpha, rect.LocalScale, rect.AnchoredPosition) = (0, Vector3.One, start);
        _flight = new Sequence()
            .Append(_image.Group.FadeTo(1, .3)).Join(rect.ScaleTo(1.6f, .4).With(Ease.InOutQuart))
            .Append(rect.ScaleTo(1, .2).With(Ease.InQuad))
            .Call(onFlyStart)
            .Append(this.Over(.6, share => rect.AnchoredPosition = Vector2.Lerp(start, end, share) + aside * MathF.Sin(MathF.PI * share))
                .With(Ease.InQuad))
            .Join(rect.ScaleTo(.2f, .63).With(Ease.InQuad))
            .Call(() => _image.Hidden())
            .OnEnd(onLanded);
    }

    protected override void OnDisable()
    {
        _flight?.Kill();
        if (_image.Exists()) _image.Hidden();
    }
}
