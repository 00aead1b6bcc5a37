using System.Numerics;

namespace Velmora.Engine.Tests;

/// <summary>A fresh engine with an interface to build on, and a painter that writes down what it is given.</summary>
internal sealed class Stage : IPainter, IDisposable
{
    private readonly List<string> _drawn = [];

    public TestHost Host { get; } = new();

    public void Dispose() => Host.Dispose();

    /// <summary>Everything drawn since the last call, in order.</summary>
    public string[] Drawn
    {
        get
        {
            _drawn.Clear();
            Display.Draw(this);
            return [.. _drawn];
        }
    }

    /// <summary>Some picture is not there yet.</summary>
    public bool HasGaps { get; set; }

    /// <summary>Some picture is but a sketch.</summary>
    public bool HasSketches { get; set; }

    /// <summary>Some picture is still being drawn.</summary>
    public bool IsPreparing { get; set; }

    public UiPlace LastPlace { get; private set; }
    public SpriteShape LastShape { get; private set; }
    public PlacedGlyph[] LastGlyphs { get; private set; } = [];
    public TextInk LastInk { get; private set; }

    public Canvas Canvas(string name = "canvas", CanvasMode mode = CanvasMode.Overlay, int order = 0)
    {
        var top = SceneObject.Ui(name);
        var canvas = top.Add(new Canvas { Mode = mode, Order = order });
        Scenes.Enter(Scenes.Active, top);
        return canvas;
    }

    public Camera Camera(string name, Vector3 position = default)
    {
        var top = new SceneObject(name);
        top.Pose.Position = position;
        var camera = top.Add<Camera>();
        Scenes.Enter(Scenes.Active, top);
        return camera;
    }

    /// <summary>A picture named after its object; anchors and pivot in the middle.</summary>
    public static Image Image(SceneObject parent, string name, float x = 0, float y = 0, float width = 100, float height = 100)
    {
        var shown = SceneObject.Ui(name, parent);
        (shown.Rect.AnchoredPosition, shown.Rect.Size) = (new Vector2(x, y), new Vector2(width, height));
        return shown.Add(new Image { Sprite = new Sprite(name, new Vector2(width, height), new Plate()), TakesHits = true });
    }

    void IPainter.DrawWorld(Camera camera) => _drawn.Add($"world of {camera.Object.Name}");

    void IPainter.BeginFade(float alpha) => _drawn.Add($"({alpha}");

    void IPainter.BeginReadying() => _drawn.Add("(ready");

    void IPainter.EndFade() => _drawn.Add(")");

    void IPainter.DrawSprite(Sprite sprite, in UiPlace place, in SpriteShape shape)
    {
        _drawn.Add(sprite.Name);
        (LastPlace, LastShape) = (place, shape);
    }

    void IPainter.DrawText(ReadOnlySpan<PlacedGlyph> glyphs, in UiPlace place, in TextInk ink)
    {
        string text = "";
        foreach (var glyph in glyphs) text += char.ConvertFromUtf32(glyph.Rune);
        _drawn.Add(text);
        (LastPlace, LastGlyphs, LastInk) = (place, glyphs.ToArray(), ink);
    }
}
