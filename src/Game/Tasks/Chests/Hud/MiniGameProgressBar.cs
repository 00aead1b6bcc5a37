using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Counts the items of one kind on two pips: they fill in orange, and then again in violet.</summary>
public sealed class MiniGameProgressBar : Component, ILayout
{
    private const string Up = "Up";
    private const int PipCount = 2;

    private static readonly string[] PipPlates = ["chest/pip", "chest/pip.orange", "chest/pip.violet"];

    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("rest", new Clip("rest", 1))
        .State(Up, new Clip(Up, .35).With(Ease.InOut).Scale(1, 1.18, 1));

    private readonly Image[] _pips = new Image[PipCount];
    private Area _plate = null!;

    public void Build(Area area)
    {
        _plate = area.Sized(236, 150);
        area.Object.Add(new Animator { Plan = Motion });
    }

    public MiniGameProgressBar Dress(string plate, Phrase name, Tint tint)
    {
        _plate.Plate(plate).Inset().Get<Image>()!.TakesHits = true; // or no mouse could rest on it
        _plate.Text($"button/{tint.Name()}.small", name, TextSize.Heading).Across(Gap.Small, 10, Gap.Small, 54);
        var row = _plate.Centred(Gap.Small).Across(0, 74, 0, 44);
        for (int i = 0; i < PipCount; i++)
        {
            _pips[i] = row.Plate(PipPlates[0]).Get<Image>()!;
            _pips[i].Object.Add(new Animator { Plan = Motion });
        }
        return this;
    }

    public void SetValue(int found)
    {
        foreach (var (place, pip) in _pips.Index())
            pip.Sprite = Sprites.Get(PipPlates[Math.Min((found + PipCount - 1 - place) / PipCount, PipPlates.Length - 1)]);
        if (found == 0) return;
        Get<Animator>()!.Play(Up);
        _pips[(found - 1) % PipCount].Get<Animator>()!.Play(Up);
    }
}
