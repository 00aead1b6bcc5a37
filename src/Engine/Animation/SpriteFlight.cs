using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// Lets copies of a sprite fly one by one from one rectangle of the interface to another, also when that moves meanwhile, and tells when the
/// last has landed.
/// </summary>
public sealed class SpriteFlight : Component
{
    /// <summary>More would only be a cloud.</summary>
    private const int MostShown = 40;

    /// <summary>In seconds: one flight, the gap between two starts, and the longest time in which all have started.</summary>
    private const double Flight = .55, Gap = .035, Row = .7;

    /// <summary>How far they spread before they set off, in their own size.</summary>
    private const float Spread = .9f;

    private readonly Stack<Image> _landed = new();
    private readonly List<Sequence> _underWay = [];

    [field: SceneData] public Sprite? Sprite { get; set; }
    [field: SceneData] public UiRect? From { get; set; }
    [field: SceneData] public UiRect? To { get; set; }

    /// <summary>How many fly unless a call says otherwise.</summary>
    [field: SceneData] public int Count { get; set; } = 10;

    /// <summary>Width and height of one, in canvas units.</summary>
    [field: SceneData] public float Size { get; set; } = 92;

    /// <summary>Those under way stand still, unseen, and fly on afterwards.</summary>
    public bool IsHeld
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Object.SetActive(!value);
            foreach (var flight in _underWay)
                if (value) flight.Pause();
                else flight.Play();
        }
    }

    /// <summary>Raised for each one that arrives.</summary>
    public Listeners Landed { get; } = new();

    public Listeners Ended { get; } = new();

    public void Fly() => Fly(Count);

    public void Fly(int count)
    {
        if (count <= 0 || From is null || To is null)
        {
            Ended.Raise();
            return;
        }
        int shown = Math.Min(count, MostShown);
        var (from, to, goal) = (MiddleOf(From), To, MiddleOf(To));
        double gap = Math.Min(Gap, Row / shown);
        for (int i = 0; i < shown; i++)
        {
            var icon = Take();
            // Steps of the golden angle never line up.
            var aside = Size * Spread * new Vector2(MathF.Cos(i * 2.4f), MathF.Sin(i * 2.4f));
            var way = this.Over(Flight, share => Place(icon, from, from + aside, Goal(), share)).With(Ease.Linear);
            var flight = new Sequence().Wait(i * gap).Append(way);
            _underWay.Add(flight);
            flight.OnEnd(() =>
            {
                _underWay.Remove(flight);
                Land(icon);
            });
            if (i == shown - 1) flight.OnEnd(Ended.Raise);
        }

        // What is hidden may stand anywhere.
        Vector2 Goal() => goal = to.Object.ActiveInScene ? MiddleOf(to) : goal;
    }

    private Vector2 MiddleOf(UiRect place) => Rect.FromScreen(place.ToScreen((place.Low + place.High) / 2));

    private Image Take()
    {
        if (!_landed.TryPop(out var icon)) icon = SceneObject.Ui("icon", Object).Add(new Image { KeepShape = true });
        icon.Sprite = Sprite;
        icon.Rect.Size = new Vector2(Size);
        icon.Rect.LocalScale = Vector3.Zero;
        icon.Object.SetActive(true);
        return icon;
    }

    /// <summary>First it pops up beside the others, then it flies off and lands a little smaller.</summary>
    private static void Place(Image icon, Vector2 from, Vector2 aside, Vector2 to, float share)
    {
        float appeared = Math.Min(1, share / .35f), flown = Ease.InOut.At(Math.Max(0, (share - .2f) / .8f));
        var place = Vector2.Lerp(Vector2.Lerp(from, aside, Ease.OutQuad.At(appeared)), to, flown);
        icon.Rect.LocalPosition = new Vector3(place, 0);
        icon.Rect.LocalScale = new Vector3(Ease.OutBack.At(appeared) * (1 - .3f * flown));
    }

    private void Land(Image icon)
    {
        icon.Object.SetActive(false);
        _landed.Push(icon);
        Landed.Raise();
    }
}
