using System.Numerics;

namespace Velmora.Engine;

public sealed partial class InputField
{
    private const double BlinkTime = .5;

    private double _shownAt;
    private float _home;

    /// <summary>Shows what is typed; a mask around it hides what is too long.</summary>
    [field: SceneData] public TextLabel? Label { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    [field: SceneData] public TextLabel? Placeholder { get; set; }

    /// <summary>Lies beside the label, in the same parent; the field moves it.</summary>
    [field: SceneData] public Image? Caret { get; set; }

    /// <summary>Lies there too, behind the label, and marks the chosen characters.</summary>
    [field: SceneData] public Image? Choice { get; set; }

    internal Vector2 CaretOnScreen => Label is { } label ? label.Rect.ToScreen(new Vector2(XOf(_edit.Caret), label.Rect.Low.Y)) : Vector2.Zero;

    /// <summary>Brings label, placeholder, caret and choice up to date.</summary>
    internal void Show()
    {
        bool focused = Focused == this;
        string composed = focused ? TextInput.Composition : "";
        if (Placeholder is not null) Placeholder.Enabled = _text.Length + composed.Length == 0;
        if (Label is null) return;
        Label.Raw = true;
        Label.Text = _text.Insert(_edit.Caret, composed);
        // A text too long for the label moves until the caret is seen.
        float caret = XOf(_edit.Caret + composed.Length), seen = Math.Clamp(caret, Label.Rect.Low.X, Label.Rect.High.X);
        Label.Rect.AnchoredPosition = Label.Rect.AnchoredPosition with { X = _home + (focused ? seen - caret : 0) };
        Stretch(Choice, focused && _edit.Caret != _edit.Anchor, XOf(_edit.Anchor), caret);
        Stretch(Caret, focused, caret, caret);
        _shownAt = Clock.RealTime;
    }

    protected internal override void OnCreate()
    {
        _home = Label?.Rect.AnchoredPosition.X ?? 0;
        SetSilently(_text);
    }

    protected internal override void OnFrame()
    {
        if (Focused == this && Caret is not null) Caret.Enabled = (Clock.RealTime - _shownAt) % (2 * BlinkTime) < BlinkTime;
    }

    private void Stretch(Image? bar, bool shown, float from, float to)
    {
        if (bar is null) return;
        bar.Enabled = shown;
        if (from != to) bar.Rect.Resize(0, MathF.Abs(to - from));
        float left = Label!.Rect.LocalPosition.X + MathF.Min(from, to);
        bar.Rect.LocalPosition = bar.Rect.LocalPosition with { X = left + bar.Rect.Size.X * bar.Rect.Pivot.X };
    }

    /// <summary>The place in the text that is nearest to a point of the screen.</summary>
    private int PlaceAt(Vector2 point)
    {
        if (Label is null) return 0;
        float x = Label.Rect.FromScreen(point).X;
        int place = 0;
        while (place < _text.Length && (XOf(place) + XOf(place + 1)) / 2 < x) place++;
        return place;
    }

    /// <summary>Where a place in the text lies in the label.</summary>
    private float XOf(int place) =>
        Label!.Rect.Low.X + (Label.Rect.Size.X - WidthOf(Label.Text.Length)) * (int)Label.Align / 2 + WidthOf(place);

    private float WidthOf(int place) => Fonts.Table.Width(Label!.Text.AsSpan(0, place), Label.Style.Weight) * Label.UsedSize;
}
