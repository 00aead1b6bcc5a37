using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows a film as large as the window allows, with its slogan below, and lets its clip be heard.</summary>
internal sealed class FilmSet : Component
{
    /// <summary>Of a tall window's further room so much lies above.</summary>
    private const float Sky = .7f;

    /// <summary>How far below the middle there is room for the slogan, how high it becomes, and what is left free around it.</summary>
    private const float Words = 380, MostHeight = 320, Margin = 65;

    [SceneData] private float _width;
    [SceneData] private Clip _clip = null!;
    [SceneData] private TextLabel _slogan = null!;
    private Vector2 _fitted;

    public static FilmSet Build(Area area, Film film)
    {
        const double Comes = 3;
        var clip = film.Shoot(area.At(0, 0, 0, 0, Corner.Middle));
        var slogan = area.Text("title", film.Slogan, 104).Named("slogan");
        slogan.Wrap = true;
        clip.On("slogan").Scale(0, (Comes, 0), (Comes + .2, 1.05), (Comes + .35, 1)).Hear(AudioController.FilmEndTrigger, Comes + .3);
        return area.Object.Add(new FilmSet { _width = film.Width, _clip = clip, _slogan = slogan });
    }

    public void Play() => Object.Add(new Animator { Plan = new AnimatorPlan().State(_clip.Name, _clip) });

    /// <summary>The clip calls it.</summary>
    public void Hear(string trigger) => AudioController.CallTrigger(trigger);

    protected override void OnEnable() => Fit();

    protected override void OnFrame() => Fit();

    private void Fit()
    {
        var window = Object.Parent!.Rect.Size;
        if (_fitted == window) return;
        _fitted = window;
        float scale = MathF.Min(window.X / _width, window.Y / Film.Height);
        var seen = window / scale;
        float down = (seen.Y - Film.Height) * (Sky - .5f), room = MathF.Min(MostHeight, seen.Y / 2 - down - Words);
        Rect.LocalScale = new Vector3(scale);
        Rect.AnchoredPosition = new Vector2(0, -down * scale);
        _slogan.At(0, Words + room / 2, seen.X - 2 * Margin, room, Corner.Middle);
    }
}

internal static class Soundtrack
{
    /// <summary>Has something heard at some moments of a film.</summary>
    public static Clip Hear(this Clip film, string trigger, params ReadOnlySpan<double> moments)
    {
        foreach (double at in moments) film.Call(nameof(FilmSet.Hear), trigger, at);
        return film;
    }
}
