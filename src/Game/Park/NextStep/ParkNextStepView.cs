using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something that credits can buy.</summary>
/// <param name="SecondsLeft">Until the park has earned the price; 0 when the player has it.</param>
public sealed record ParkStep(string OfferId, string Icon, Phrase Name, double Price, long SecondsLeft)
{
    /// <summary>Nothing waits for the player in the park, nor will anything soon.</summary>
    public bool IsAllDone { get; init; }
}

/// <summary>Over the day's credits: the next step in the park.</summary>
public sealed class ParkNextStepView : Component, ILayout, IHudPart
{
    public const float Height = 112;

    private Button _card = null!;
    private Area _face = null!;
    private Image _icon = null!;
    private TextLabel _text = null!, _meanwhile = null!;
    private ParkStep? _shown;

    /// <summary>The player wants to take the step; or to go home, while he has to wait for it.</summary>
    public Listeners<ParkStep> Clicked { get; } = new();

    public void Build(Area area)
    {
        _card = area.PlateButton("card/white.small", out _face).Inset().Named("next step");
        _face.AsRow(Gap.Small, new Padding(Gap.Medium, Gap.Medium, 0, Gap.Tight));
        _icon = _face.Icon("park/decoration.0", 88);
        var lines = _face.Column(0).Fill();
        _text = lines.Heading(size: TextSize.Medium);
        _meanwhile = lines.Good("home.next.park", TextSize.Body);
        _face.Icon("sign/next", 40);
    }

    /// <param name="step">Null hides it.</param>
    public void Show(ParkStep? step)
    {
        if (step is not null) step = step with { SecondsLeft = TimeFormatter.UpToMinute(step.SecondsLeft) };
        this.SetActiveOptimize(step is not null);
        if (step is null || step == _shown) return;

        _shown = step;
        bool isReady = step.SecondsLeft <= 0;
        _face.Get<Image>()!.Sprite = _face.Theme.Sprite(isReady ? "card/yellow.small" : "card/white.small");
        _icon.Sprite = _face.Theme.Sprite(step.Icon);
        _text.Say(isReady
            ? Phrase.Of("ready.next.park", step.Name, Price.Park(step.Price))
            : Phrase.Of("wait.next.park", step.Name, Phrase.Time(step.SecondsLeft)));
        _meanwhile.Object.SetActive(step.IsAllDone);
    }

    protected override void OnCreate()
    {
        ViewHolder.AddView(this, 0);
        _card.Clicked.Add(() => Clicked.Raise(_shown!));
    }
}
