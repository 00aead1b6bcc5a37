using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop;

/// <summary>Connects text fields with the clipboard, and with the system's input methods while the player types.</summary>
internal sealed unsafe class Typing
{
    private readonly GameWindow _window;

    public Typing(GameWindow window)
    {
        _window = window;
        TextInput.ReadClipboard = static () => SDL_GetClipboardText() ?? "";
        TextInput.WriteClipboard = static text => SDL_SetClipboardText(text);
    }

    /// <summary>Switches the input method on or off, and tells it where the caret stands.</summary>
    public void Follow()
    {
        if (TextInput.IsActive != SDL_TextInputActive(_window.Handle))
        {
            if (TextInput.IsActive) SDL_StartTextInput(_window.Handle);
            else SDL_StopTextInput(_window.Handle);
        }
        if (!TextInput.IsActive) return;
        var at = _window.FromScreen(TextInput.Caret);
        var caret = new SDL_Rect { x = (int)at.X, y = (int)at.Y, w = 1, h = 1 };
        SDL_SetTextInputArea(_window.Handle, &caret, 0);
    }
}
