using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// Something of an object that clips can change, in up to three numbers. Taking hold of it remembers how the object stands; what clips
/// say then counts from there.
/// </summary>
internal sealed class Trait(string name, Func<SceneObject, Joint?> take)
{
    public static readonly Trait
        Place = new("place", part =>
        {
            if (part.Pose is UiRect rect)
            {
                var anchored = rect.AnchoredPosition;
                return new(Vector3.Zero, by => rect.AnchoredPosition = anchored + new Vector2(by.X, by.Y));
            }
            var place = part.Pose.LocalPosition;
            return new(Vector3.Zero, by => part.Pose.LocalPosition = place + by);
        }),
        Turn = new("turn", part =>
        {
            var rotation = part.Pose.LocalRotation;
            return new(Vector3.Zero, by => part.Pose.LocalRotation = rotation * Engine.Turn.FromAngles(by));
        }),
        Scale = new("scale", part =>
        {
            var scale = part.Pose.LocalScale;
            return new(Vector3.One, by => part.Pose.LocalScale = scale * by);
        }),
        Size = new("size", part =>
        {
            if (part.Pose is not UiRect rect) return null;
            var size = rect.SizeDelta;
            return new(Vector3.Zero, by => rect.SizeDelta = size + new Vector2(by.X, by.Y));
        }),
        Alpha = new("opacity", part =>
        {
            if (part.Get<CanvasGroup>() is { } group)
            {
                float all = group.Alpha;
                return new(Vector3.One, by => group.Alpha = all * by.X);
            }
            if (part.Get<Graphic>() is not { } graphic) return null;
            float alpha = graphic.Colour.Alpha;
            return new(Vector3.One, by => graphic.Colour = graphic.Colour.WithAlpha(alpha * by.X));
        }),
        Tint = new("colour", part =>
        {
            if (part.Get<Graphic>() is not { } graphic) return null;
            var colour = graphic.Colour with { A = 255 };
            return new(Vector3.One, by => graphic.Colour = colour * Colour.From(by.X, by.Y, by.Z) with { A = graphic.Colour.A });
        }),
        Fill = new("fill", part => part.Get<Image>() is { } image ? new(new(image.Fill), to => image.Fill = to.X) : null),
        Active = new("active flag", part => new(new(part.ActiveSelf ? 1 : 0), to => part.SetActive(to.X > .5f)));

    public string Name { get; } = name;

    /// <summary>A number of the part's own material.</summary>
    public static Trait Value(string parameter) => new(parameter, part =>
        part.Get<ModelView>()?.OwnMaterial is { } material ? new(new(material[parameter]), to => material[parameter] = to.X) : null);

    /// <summary>Null when the object has no such thing.</summary>
    public Joint? TakeHold(SceneObject part) => take(part);
}

/// <summary>One trait of one part, held by a <see cref="Rig"/>; <paramref name="still"/> leaves it as it was.</summary>
internal sealed class Joint(Vector3 still, Action<Vector3> write)
{
    private Vector3 _shown = still, _before = still;

    public Vector3 Still { get; } = still;
    public Vector3 Value { get; set; } = still;

    /// <summary>What is shown now is what the next values are mixed with.</summary>
    public void Keep() => _before = _shown;

    /// <summary>Writes only what has changed, so that a clip at rest leaves everybody else their way.</summary>
    public void Show(float share)
    {
        if (share < 1) Value = Vector3.Lerp(_before, Value, share);
        if (Value == _shown) return;
        _shown = Value;
        write(_shown);
    }
}
