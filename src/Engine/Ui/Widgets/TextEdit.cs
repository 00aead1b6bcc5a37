namespace Velmora.Engine;

/// <summary>A line of text that is being changed: a caret, and what is chosen between it and an anchor.</summary>
internal sealed class TextEdit
{
    private string _text = "";

    public string Text
    {
        get => _text;
        set
        {
            _text = value;
            Caret = Math.Min(Caret, _text.Length);
            Anchor = Math.Min(Anchor, _text.Length);
        }
    }

    public int Caret { get; private set; }
    public int Anchor { get; private set; }

    public string Chosen => _text[From..To];

    /// <summary>Moves the caret; choosing leaves the anchor behind.</summary>
    public void MoveTo(int place, bool choose)
    {
        Caret = Whole(place, -1);
        if (!choose) Anchor = Caret;
    }

    /// <summary>By one character; without choosing, a choice collapses to its end instead.</summary>
    public void Step(int way, bool choose) =>
        MoveTo(choose || From == To ? Beside(way) : way < 0 ? From : To, choose);

    public void ChooseAll() => (Anchor, Caret) = (0, _text.Length);

    /// <summary>Puts text in the place of what is chosen, as much as there is room for.</summary>
    public void Put(string typed, int limit)
    {
        int room = limit > 0 ? Math.Max(0, limit - _text.Length + To - From) : typed.Length;
        if (typed.Length > room) typed = typed[..(room > 0 && char.IsHighSurrogate(typed[room - 1]) ? room - 1 : room)];
        int end = From + typed.Length;
        _text = _text[..From] + typed + _text[To..];
        Caret = Anchor = end;
    }

    /// <summary>Takes away what is chosen, or the character on one side of the caret.</summary>
    public void Erase(int way)
    {
        if (From == To) Anchor = Beside(way);
        Put("", 0);
    }

    private int From => Math.Min(Caret, Anchor);
    private int To => Math.Max(Caret, Anchor);

    private int Beside(int way) => Whole(Caret + way, way);

    /// <summary>Characters outside the basic plane take two places; the one between them is none for a caret.</summary>
    private int Whole(int place, int way)
    {
        place = Math.Clamp(place, 0, _text.Length);
        return place > 0 && place < _text.Length && char.IsLowSurrogate(_text[place]) ? place + way : place;
    }
}
