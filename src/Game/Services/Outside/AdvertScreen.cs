using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An advert of the town's own people over the whole screen. It ends by itself, or when the player closes it.</summary>
public sealed partial class AdvertScreen : Component
{
    /// <summary>Seconds until it has been watched.</summary>
    private const double Length = 5;

    private static readonly (string Icon, string Text)[] Adverts =
        [("person/cook", "pies.advert.UI"), ("transport/truck.full", "trucks.advert.UI"), ("person/grandmother", "jam.advert.UI")];

    private Action<bool> _onClosed = null!;
    private bool _isRewarded;
    private double _left = Length;

    /// <param name="onClosed">Is told whether the player has seen it to its end.</param>
    public static void Open(bool isRewarded, Action<bool> onClosed)
    {
        var (icon, text) = Adverts[Chance.Shared.Range(0, Adverts.Length)];
        var screen = Build(icon, text, isRewarded);
        screen._isRewarded = isRewarded;
        screen._onClosed = onClosed;
        Scenes.Enter(Scenes.Active, screen.Object);
    }

    protected override void OnCreate() => _closeButton.Clicked.Add(Close);

    protected override void OnFrame()
    {
        _left -= Clock.RealDelta;
        _countdown.Show((long)Math.Ceiling(_left));
        if (_left <= 0) Close();
    }

    private void Close()
    {
        Object.Destroy();
        if (_isRewarded && _left > 0) SayBriefly("early.advert.UI");
        _onClosed(_left <= 0);
    }
}
