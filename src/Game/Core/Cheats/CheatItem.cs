using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something in the debug menu that testers can use.</summary>
/// <param name="Color">Left out, the menu chooses.</param>
/// <param name="Shortcut">Left out, it has none.</param>
public abstract record CheatItem(string Name, Colour Color = default, Key Shortcut = CheatItem.NoShortcut)
{
    public const Key NoShortcut = Key.F13;
}

/// <summary>A button of the debug menu.</summary>
public sealed record ButtonCheatItem(
    string Name, Action OnClick, Colour Color = default, bool DeleteOnClick = false, Key Shortcut = CheatItem.NoShortcut)
    : CheatItem(Name, Color, Shortcut);

/// <summary>A switch of the debug menu.</summary>
public sealed record ToggleCheatItem(
    string Name, Action<bool> OnValueChanged, Colour Color = default, bool InitState = false, Key Shortcut = CheatItem.NoShortcut)
    : CheatItem(Name, Color, Shortcut);

/// <summary>A list of options of the debug menu.</summary>
/// <param name="StartValue">The option shown first.</param>
/// <param name="ResetOptionsOnCallback">Whether a choice empties the list.</param>
public sealed record SelectorCheatItem(
    string Name, IReadOnlyList<string> Options, Action<string> OnValueChanged,
    string StartValue, bool ResetOptionsOnCallback = false) : CheatItem(Name);

/// <summary>A line of the debug menu that tells something.</summary>
/// <param name="OnValueChangedSubscriber">Is given the means to write it.</param>
public sealed record LabelCheatItem(string Name, Action<Action<string>> OnValueChangedSubscriber) : CheatItem(Name);

/// <summary>A field of the debug menu to write into.</summary>
public sealed record InputFieldCheatItem(string Name, Action<string> OnEntered) : CheatItem(Name)
{
    /// <summary>Sees the field while the tester types.</summary>
    public Action<InputField>? OnValueChanged { get; init; }
}
