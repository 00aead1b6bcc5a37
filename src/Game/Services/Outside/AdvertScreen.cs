using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An advert of the town's own people over the whole screen. It ends by itself, or when the player closes it.</summary>
public sealed partial class AdvertScreen : Component
{
    /// <summary>Seconds until it has been watched.</summary>
    private const double Length = 5;

    private static readonly (string Icon, string Text)[] Adverts =
        [("person/cook", "pies.advert.UI"), ("transport/truck.full", "trucks.advert.UI"), ("person/grandmother", "jam.advert.UI")];

    private Action<bool> onClosed = null!;
    private double left = Length;

    /// <param name="onClosed">Is told whether the player has seen it to its end.</param>
    public static void Open(Action<bool> onClosed)
    {
        var (icon, text) = Adverts[Chance.Shared.Range(0, Adverts.Length)];
        var screen = Build(icon, LocalizationController.Localize(text));
        screen.onClosed = onClosed;
        Scenes.Enter(Scenes.Active, screen.Object);
    }

    protected override void OnCreate() => _closeButton.Clicked.Add(Close);

    protected override void OnFrame()
    {
        left -= Clock.RealDelta;
        _countdown.Text = $"{Math.Ceiling(Math.Max(left, 0))}";
        if (left <= 0) Close();
    }

    private void Close()
    {
        Object.Destroy();
        onClosed(left <= 0);
    }
}
