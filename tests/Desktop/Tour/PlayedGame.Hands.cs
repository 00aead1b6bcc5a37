using System.Numerics;

namespace Velmora.Desktop.Tests;

/// <summary>What a player does with mouse, keyboard and window. Each deed is over when the game has noticed it.</summary>
internal sealed partial class PlayedGame
{
    private const string TheWindow = "search --name ^Velmora$";

    private Box? onDesktop;
    private Vector2 mouse;

    /// <summary>All of the game's window.</summary>
    public Box Whole => new(Vector2.Zero, OnDesktop.Size);

    private Box OnDesktop => onDesktop ??= Measure();

    public void Click(string thing) => Click(See(thing).Middle);

    public void Click(Vector2 at) => Use("click 1", at);

    /// <param name="notches">Away from the player; towards him below 0.</param>
    public void Wheel(Vector2 at, int notches) => Use($"click --repeat {Math.Abs(notches)} {(notches > 0 ? 4 : 5)}", at);

    public void PressEscape() => Use("key Escape", Whole.Middle);

    /// <summary>Drags what lies in the middle of the window along a way.</summary>
    public void Drag(Vector2 way)
    {
        const int Steps = 3;
        var from = Whole.Middle - way / 2;
        Use("mousedown 1", from);
        for (int step = 1; step <= Steps; step++) Point(from + way * step / Steps);
        Use("mouseup 1", mouse);
    }

    /// <summary>Drags the ground until a thing in the world is clear of the HUD, and clicks on it.</summary>
    public void Tap(string thing)
    {
        var reach = Whole.Size / 4;
        Wait($"{thing} to come into sight", () =>
        {
            var way = Whole.Middle - See(thing).Middle;
            if (way == Vector2.Clamp(way, -reach, reach)) return true;
            Drag(Vector2.Clamp(way, -2 * reach, 2 * reach));
            return false;
        });
        Click(thing);
    }

    public void Resize(Vector2 size)
    {
        desktop.Do($"{TheWindow} windowmove %1 0 0 windowsize %1 {size.X:0} {size.Y:0}");
        Wait($"a window of {size}", () => Ask<Vector2>(Topic.Size) == size);
        onDesktop = null;
    }

    /// <summary>Minimises the window and brings it back.</summary>
    public void LeaveAndReturn(Action? meanwhile = null)
    {
        desktop.Do($"{TheWindow} windowminimize");
        Wait("the game to rest", () => Ask<bool>(Topic.Rest));
        Keep("minimised", shot => shot.ShareOfOneColour > MostOfOneColour);
        meanwhile?.Invoke();
        desktop.Do($"{TheWindow} windowactivate");
        Wait("the game to go on", () => !Ask<bool>(Topic.Rest));
        Picture("back");
    }

    /// <summary>Closes the window, and tells what the game has complained about: every exception that nothing caught.</summary>
    public string Quit()
    {
        desktop.Do("key alt+F4");
        if (!game.WaitForExit(Patience)) Fail("the game to end");
        Assert.True(game.ExitCode == 0, $"The game ended with {game.ExitCode}. {complaints.Result}");
        return complaints.Result;
    }

    /// <summary>The mouse moves on by a pixel: events keep their order, so the game has heard all when it has heard of that.</summary>
    private void Use(string words, Vector2 at)
    {
        Point(at);
        Point(mouse + Vector2.UnitY, words);
    }

    private void Point(Vector2 at, string before = "")
    {
        mouse = Vector2.Round(at);
        var there = OnDesktop.Low + mouse;
        desktop.Do($"{before} mousemove {there.X:0} {there.Y:0}");
        Wait($"the mouse to reach {mouse}", () => Ask<Vector2>(Topic.Mouse) == mouse);
    }

    private Box Measure()
    {
        var size = Ask<Vector2>(Topic.Size);
        var corner = desktop.FindMouse(after: $"{TheWindow} mousemove --window %1 0 0");
        return new Box(corner, corner + size);
    }
}
