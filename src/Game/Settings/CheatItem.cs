using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something in the debug menu that testers can use.</summary>
public abstract record CheatItem(string Name, Colour Color, Key Shortcut);

/// <summary>A button of the debug menu.</summary>
public sealed record ButtonCheatItem(string Name, Action OnClick, Colour Color, bool DeleteOnClick, Key Shortcut) : CheatItem(Name, Color, Shortcut);

/// <summary>A switch of the debug menu.</summary>
public sealed record ToggleCheatItem(string Name, Action<bool> OnValueChanged, Colour Color, bool InitState, Key Shortcut) : CheatItem(Name, Color, Shortcut);

/// <summary>A list of options of the debug menu.</summary>
/// <param name="StartValue">The option shown first.</param>
/// <param name="ResetOptionsOnCallback">Whether a choice empties the list.</param>
public sealed record SelectorCheatItem(string Name, IReadOnlyList<string> Options, Action<string> OnValueChanged, string StartValue, bool ResetOptionsOnCallback)
    : CheatItem(Name, Colour.Black, Key.F13);

/// <summary>A line of the debug menu that tells something.</summary>
/// <param name="OnValueChangedSubscriber">Is given the means to write it.</param>
public sealed record LabelCheatItem(string Name, Action<Action<string>> OnValueChangedSubscriber) : CheatItem(Name, Colour.Black, Key.F13);

/// <summary>A field of the debug menu to write into.</summary>
public sealed record InputFieldCheatItem(string Name, Action<string> OnEntered) : CheatItem(Name, Colour.Black, Key.F13);
