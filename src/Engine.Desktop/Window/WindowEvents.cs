/*
 * Empties SDL's event queue on each call of Deliver and passes what it finds on to InputFeed,
 * TextInput and Host, or raises an event for sound devices and for redrawing. Mouse places are
 * converted by the window, finger places here. Two things are remembered between calls: where the
 * mouse is while its left button is down, and which slot each finger has. Once the queue is empty,
 * Deliver compares the window's visibility with what it last reported, and lets go of a held
 * button before it reports a change.
 */
using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop;

/// <summary>Tells the engine what happened to the window since the last frame, in the order in which it happened.</summary>
internal sealed unsafe class WindowEvents(GameWindow window)
{
    /// <summary>
    /// Several codes share one Key, so the rest of the engine need not tell left from right, or
    /// Command from Control. A code that is not listed here gives no key event at all.
    /// </summary>
    private static readonly Dictionary<SDL_Keycode, Key> KeysByCode = new()
    {
        [SDL_Keycode.SDLK_ESCAPE] = Key.Escape,
        [SDL_Keycode.SDLK_AC_BACK] = Key.Escape,
        [SDL_Keycode.SDLK_RETURN] = Key.Enter,
        [SDL_Keycode.SDLK_KP_ENTER] = Key.Enter,
        [SDL_Keycode.SDLK_BACKSPACE] = Key.Backspace,
        [SDL_Keycode.SDLK_DELETE] = Key.Delete,
        [SDL_Keycode.SDLK_LEFT] = Key.Left,
        [SDL_Keycode.SDLK_RIGHT] = Key.Right,
        [SDL_Keycode.SDLK_HOME] = Key.Home,
        [SDL_Keycode.SDLK_END] = Key.End,
        [SDL_Keycode.SDLK_LCTRL] = Key.Control,
        [SDL_Keycode.SDLK_RCTRL] = Key.Control,
        [SDL_Keycode.SDLK_LGUI] = Key.Control,
        [SDL_Keycode.SDLK_RGUI] = Key.Control,
        [SDL_Keycode.SDLK_LSHIFT] = Key.Shift,
        [SDL_Keycode.SDLK_RSHIFT] = Key.Shift,
        [SDL_Keycode.SDLK_A] = Key.A,
        [SDL_Keycode.SDLK_C] = Key.C,
        [SDL_Keycode.SDLK_P] = Key.P,
        [SDL_Keycode.SDLK_R] = Key.R,
        [SDL_Keycode.SDLK_T] = Key.T,
        [SDL_Keycode.SDLK_V] = Key.V,
        [SDL_Keycode.SDLK_X] = Key.X,
        [SDL_Keycode.SDLK_F5] = Key.F5,
        [SDL_Keycode.SDLK_F8] = Key.F8,
    };

    /// <summary>
    /// Both coordinates lie below zero, so a pointer sent here is over nothing on the screen.
    /// </summary>
    private static readonly Vector2 Outside = new(-1);

    /// <summary>Fingers on the screen; the engine knows them by their place here, and the mouse as the first.</summary>
    private readonly SDL_FingerID?[] _fingers = new SDL_FingerID?[10];

    /// <summary>
    /// What Host was last told. It starts as true, so a window that is hidden at the first Deliver
    /// is reported, and a shown one is not.
    /// </summary>
    private bool _shown = true;

    /// <summary>Where the mouse is while its button is down.</summary>
    private Vector2? _held;

    /// <summary>
    /// Raised for playback devices only; Take filters out the recording ones.
    /// </summary>
    public event Action? SpeakerCame, SpeakerWent;

    /// <summary>The desktop has lost the picture of the window.</summary>
    public event Action? Exposed;

    public void Deliver()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened)) Take(happened);
        // Looked at only after the whole queue is taken, so Host hears of the final state and not
        // of changes that cancelled out in between.
        if (_shown == window.IsShown) return;
        _shown = window.IsShown;
        // A hidden window is not told when the button comes up.
        if (!_shown && _held is { } at) Release(at);
        Host.ReportFocus(_shown);
    }

    private void Take(in SDL_Event happened)
    {
        // An event that matches no case or fails its condition, such as the right mouse button, is
        // dropped.
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                Host.Quit();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                _held = window.ToScreen(happened.button.x, happened.button.y);
                InputFeed.Press(_held.Value);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Release(window.ToScreen(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Move(window.ToScreen(happened.motion.x, happened.motion.y));
                break;
            // While the button is down the pointer keeps its last place, so a drag over the edge
            // does not jump to Outside.
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when _held is null:
                InputFeed.Move(Outside);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                Exposed?.Invoke();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                InputFeed.Wheel(new Vector2(happened.wheel.x, happened.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION or SDL_EventType.SDL_EVENT_FINGER_UP
                or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                TakeFinger(happened.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeysByCode.TryGetValue(happened.key.key, out var key):
                InputFeed.KeyDown(key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when KeysByCode.TryGetValue(happened.key.key, out var key):
                InputFeed.KeyUp(key);
                break;
            // Empty text is skipped here, but an empty composition below is passed on, with null
            // turned into an empty string.
            case SDL_EventType.SDL_EVENT_TEXT_INPUT when happened.text.GetText() is { Length: > 0 } text:
                InputFeed.Text(text);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                TextInput.Compose(happened.edit.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED when !happened.adevice.recording:
                SpeakerCame?.Invoke();
                break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED when !happened.adevice.recording:
                SpeakerWent?.Invoke();
                break;
        }
    }

    private void Move(Vector2 to)
    {
        // Keeps the place current during a drag, so that Deliver can release the button where the
        // mouse last was.
        if (_held is not null) _held = to;
        InputFeed.Move(to);
    }

    private void Release(Vector2 at)
    {
        _held = null;
        InputFeed.Release(at);
    }

    private void TakeFinger(in SDL_TouchFingerEvent finger)
    {
        bool began = finger.type == SDL_EventType.SDL_EVENT_FINGER_DOWN;
        // A new finger looks for null, the first free slot; a known one looks for its own ID. The
        // result is -1 for an eleventh finger, and for the later events of a finger that got no
        // slot.
        int number = Array.IndexOf(_fingers, began ? null : finger.fingerID);
        if (number < 0) return;

        // SDL gives shares of the window from 0 to 1 with y downwards, the engine counts y
        // upwards: y = 0.25 on a height of 1000 becomes 750.
        var at = new Vector2(finger.x * Screen.Width, (1 - finger.y) * Screen.Height);
        if (began) InputFeed.Press(at, number);
        else if (finger.type == SDL_EventType.SDL_EVENT_FINGER_MOTION) InputFeed.Move(at, number);
        else InputFeed.Release(at, number);
        // The slot is taken on the way down and freed on up or cancel, which both count as a
        // release; a motion leaves it alone.
        if (finger.type != SDL_EventType.SDL_EVENT_FINGER_MOTION) _fingers[number] = began ? finger.fingerID : null;
    }
}
