using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>A player with the game on a second screen: now and then opens a window or two, and drags the town a little.</summary>
internal sealed class Passer(ShownGame game)
{
    private const int WindowsALook = 2, FramesOpen = 45, FramesDragged = 20, FramesAfter = 30;

    private readonly Random _chance = new(1);

    public void LookIn()
    {
        var windows = game.Get<PanelHolder>().Panels;
        for (int i = 0; i < WindowsALook; i++) Open(windows[_chance.Next(windows.Count)]);
        Drag(Screen.Size / 2, Screen.Size * new Vector2(_chance.NextSingle(), _chance.NextSingle()));
    }

    private void Open(PanelBase window)
    {
        window.ForbidOpen(false);
        window.Activate();
        game.Watch(FramesOpen);
        window.CloseInstant(replaced: false, mute: true, skipIntersTrigger: true);
        window.ForbidOpen(true);
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        InputFeed.Press(from);
        game.Watch(FramesDragged, frame => InputFeed.Move(Vector2.Lerp(from, to, frame / (float)FramesDragged)));
        InputFeed.Release(to);
        game.Watch(FramesAfter);
    }
}
