using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An amount that rises over a building for a moment; it lies in the world and looks at the camera.</summary>
public sealed class TextMoneyEffect : Component
{
    /// <summary>In seconds.</summary>
    private const double CountDown = 1.5;

    /// <summary>World units for one of the interface, so that it is as large as the rest of it when the camera is near.</summary>
    private const float Scale = .085f;

    /// <summary>
    /// How far its upper edge rises, in the units of the interface, and the share of the screen's height where the player's money begins.
    /// </summary>
    private const float Rise = 130, MoneyFrom = .92f;

    private static readonly Dictionary<CityEventType, (Theme Theme, string Icon)> Looks = new()
    {
        [CityEventType.None] = (Theme.Factory, "currency/soft"), [CityEventType.Space] = (Theme.Space, "currency/space"),
        [CityEventType.Sky] = (Theme.Sky, "currency/sky"), [CityEventType.Asia] = (Theme.Asia, "currency/asia"),
        [CityEventType.Water] = (Theme.Water, "currency/water"),
    };

    private static readonly AnimatorPlan Rising = new AnimatorPlan().State("rise", new Clip("rise", CountDown).On("row")
        .Y(0, 90).Scale((0, .3), (.16, 1.15), (.26, 1), (CountDown, 1)).Alpha((0, 0), (.1, 1), (CountDown * 2 / 3, 1), (CountDown, 0)));

    private static (Theme Theme, string Icon) _look = Looks[CityEventType.None];

    private TextLabel _moneyText = null!;
    private double _timer;

    static TextMoneyEffect() => Host.AddReset(nameof(TextMoneyEffect), static () => _look = Looks[CityEventType.None]);

    public Listeners Completed { get; } = new();

    /// <summary>Earnings wear the colours of the city that the player is in.</summary>
    public static void SetCurrentEvent(CityEventType city) => _look = Looks.TryGetValue(city, out var look)
        ? look : throw new ArgumentOutOfRangeException(nameof(city), city, "Set resources path of cash material for new event");

    /// <summary>Makes a hidden one at an object of the world.</summary>
    public static TextMoneyEffect Build(SceneObject at, string? icon)
    {
        var canvas = Canvas.InWorld("money", at, Scale);
        canvas.SetActive(false);
        var gain = Area.On(canvas, _look.Theme).Gain(icon ?? _look.Icon, "").At(0, 0, from: Corner.Middle);
        gain.Object.Add<CanvasGroup>();
        canvas.Add(new Animator { Plan = Rising });
        return canvas.Add(new TextMoneyEffect { _moneyText = gain.Object.GetBelow<TextLabel>()! });
    }

    public void EnableMoneyEffect(double amount) => Show(amount < 100 ? Utils.ShortStringWithDot(amount) : Utils.ShortString(amount));

    public void EnableMoneyEffectRound(double amount) => Show(Utils.ShortStringRound(amount));

    protected override void OnStep()
    {
        _timer += Clock.StepLength;
        if (_timer < CountDown) return;
        Object.SetActive(false);
        Completed.Raise();
    }

    private void Show(string amount)
    {
        Object.SetActive(false);
        _timer = 0;
        _moneyText.Text = "+" + amount;
        Pose.Angles = MainCameraView.Angles;
        Pose.LocalPosition = Vector3.Zero;
        if (ViewHolder.GetView<MainCameraView>() is { } view) StayBelowMoney(view.Camera);
        Object.SetActive(true);
    }

    /// <summary>A machine stands high on the screen while its sheet is open.</summary>
    private void StayBelowMoney(Camera camera)
    {
        float place = camera.ToViewport(Pose.Position).Y, over = (place - MoneyFrom) * 2 * camera.Size + Rise * Scale;
        if (place < 1 && over > 0) Pose.Position -= Vector3.Transform(Vector3.UnitY, camera.Pose.Rotation) * over;
    }
}
