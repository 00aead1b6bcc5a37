using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets a list have hundreds of parts: only what is in sight is built at once and drawn.</summary>
public sealed class LongList : Component
{
    /// <summary>Badges and shadows reach so far out of their parts.</summary>
    private const float Overhang = 100;

    private readonly List<LongListPart> _parts = [];

    [field: SceneData] internal ScrollView View { get; init; } = null!;

    public void Add(LongListPart part)
    {
        part.IsInSight = false;
        _parts.Add(part);
    }

    /// <summary>Brings some parts up to date that are not in sight, so that they are ready when they come; false when all are.</summary>
    public bool PrepareSome()
    {
        const int AtOnce = 8;
        int prepared = 0;
        foreach (var part in _parts)
            if (part.Object.ActiveSelf && part.Prepare() && ++prepared == AtOnce) return true;
        return false;
    }

    protected override void OnCreate() => View.Scrolled.Add(Look);

    private void Look()
    {
        var view = View.Viewport!;
        float low = HeightOf(view.Low) - Overhang, high = HeightOf(view.High) + Overhang;
        foreach (var part in _parts)
        {
            float place = part.Rect.LocalPosition.Y;
            part.IsInSight = place + part.Rect.High.Y > low && place + part.Rect.Low.Y < high;
        }

        float HeightOf(Vector2 corner) => Rect.ToLocal(view.ToWorld(new Vector3(corner, 0))).Y;
    }
}

/// <summary>A part whose content waits, in a <see cref="LongList"/>, until it comes into sight or there is time for it.</summary>
public abstract class LongListPart : Component
{
    private Area? _content;
    private bool _isOutdated;

    internal bool IsInSight
    {
        private get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) Prepare();
            _content?.Object.SetActive(value);
        }
    } = true;

    /// <summary>Builds and paints what has changed; false when nothing has.</summary>
    internal bool Prepare()
    {
        if (!_isOutdated) return false;
        _isOutdated = false;
        if (_content is null)
        {
            _content = Get<Area>()!.Box("content").Inset();
            _content.Object.SetActive(IsInSight);
            Build(_content);
        }
        Paint();
        return true;
    }

    /// <summary>Its state is another than before.</summary>
    protected void Refresh()
    {
        _isOutdated = true;
        if (IsInSight) Prepare();
    }

    protected abstract void Build(Area content);

    /// <summary>Shows the present state.</summary>
    protected abstract void Paint();
}
