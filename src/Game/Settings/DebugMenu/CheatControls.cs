/*
 * Joins items of the debug menu to the widgets that show them. For picks the control for an item,
 * CheatTabView calls Show once the column of its tab exists, and Show stores what Build returns as
 * Widget. Shortcuts can call Trigger before that, so state such as _isSpent, _isOn or _text lives
 * in the control, and Build starts from it. Code that touches a widget therefore has to cope with
 * there being none yet.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An item of the debug menu with its state, and with its widget once its tab has been opened.</summary>
internal abstract class CheatControl(CheatItem item)
{
    public CheatItem Item => item;

    public SceneObject? Widget { get; private set; }

    /// <summary>
    /// A null item or an unlisted kind of item gives null, which CheatsWindow.CreateTab drops, so a
    /// new kind needs an arm here to show up at all.
    /// </summary>
    public static CheatControl? For(CheatItem? item) => item switch
    {
        ButtonCheatItem button => new ButtonCheat(button),
        ToggleCheatItem toggle => new ToggleCheat(toggle),
        LabelCheatItem label => new LabelCheat(label),
        SelectorCheatItem selector => new SelectorCheat(selector),
        InputFieldCheatItem input => new InputFieldCheat(input),
        _ => null,
    };

    public void Show(Area column) => Widget = Build(column).Object;

    /// <summary>What its shortcut does.</summary>
    public virtual void Trigger() { }

    protected abstract Component Build(Area column);
}

/// <summary>Does something, and may vanish after that.</summary>
internal sealed class ButtonCheat(ButtonCheatItem item) : CheatControl(item)
{
    private bool _isSpent;

    public override void Trigger()
    {
        // The action runs first: if it throws, the button is not spent and stays in sight. The
        // widget is checked afterwards, as a shortcut may have come before the tab was opened.
        item.OnClick();
        _isSpent = item.DeleteOnClick;
        if (Widget.Exists()) Widget.SetActive(!_isSpent);
    }

    protected override Component Build(Area column)
    {
        var button = CheatCards.Button(column, item.Name, item.Color, Trigger);
        return _isSpent ? button.Hidden() : button;
    }
}

/// <summary>Switches something on and off.</summary>
internal sealed class ToggleCheat(ToggleCheatItem item) : CheatControl(item)
{
    private bool _isOn = item.InitState;
    private Toggle? _toggle;

    public override void Trigger() => Set(!_isOn);

    protected override Component Build(Area column)
    {
        var card = CheatCards.Card(column, item.Name, item.Color);
        CheatCards.Words(card, item.Name, CheatCards.InkOn(item.Color)).Fill();
        _toggle = card.Switch(_isOn);
        _toggle.Changed.Add(Set);
        card.Get<Image>()!.TakesHits = true;
        // A click beside the switch goes through Trigger, which flips _isOn, while the switch
        // itself hands its new value to Set; both end there.
        card.Object.Add(new Button()).Clicked.Add(Trigger);
        return card;
    }

    private void Set(bool on)
    {
        _isOn = on;
        // Silently, so that moving the switch does not lead back into Set through Changed.
        _toggle?.SetSilently(on);
        item.OnValueChanged(on);
    }
}

/// <summary>Shows what its owner writes.</summary>
internal sealed class LabelCheat : CheatControl
{
    private string _text;
    private TextLabel? _label;

    public LabelCheat(LabelCheatItem item) : base(item)
    {
        _text = $"{item.Name}:-";
        // Subscribing here and not in Build keeps values that arrive before the tab is opened:
        // Write stores them in _text, and Build shows the last one.
        item.OnValueChangedSubscriber(Write);
    }

    protected override Component Build(Area column)
    {
        var well = column.Well().AsColumn(0, new Padding(Gap.Medium)).FitHeight().Named(Item.Name);
        _label = CheatCards.Words(well, _text, Item.Color, TextSize.Body);
        return well;
    }

    private void Write(string value)
    {
        _text = $"{Item.Name}:\n{value}";
        _label?.Text = _text;
    }
}

/// <summary>Takes a text, and is empty again afterwards.</summary>
internal sealed class InputFieldCheat(InputFieldCheatItem item) : CheatControl(item)
{
    protected override Component Build(Area column)
    {
        var field = column.Input(Phrase.Plain(item.Name)).Named(item.Name);
        field.Entered.Add(() => field.Placeholder!.Object.SetActive(false));
        field.Left.Add(() => field.Placeholder!.Object.SetActive(true));
        field.Changed.Add(text =>
        {
            if (text.Length > 0) item.OnValueChanged?.Invoke(field);
        });
        field.EditEnded.Add(text =>
        {
            if (text.Length == 0) return;
            // Emptied before the callback, so the field is clear even when OnEntered throws; text
            // still holds what was typed.
            field.SetSilently("");
            item.OnEntered(text);
        });
        return field;
    }
}

/// <summary>Lets the tester choose from a list, which opens in the middle of the menu and scrolls.</summary>
internal sealed class SelectorCheat(SelectorCheatItem item) : CheatControl(item)
{
    private const float ListWidth = 820, RowHeight = 72;
    private const int MostRows = 16;

    private DropDown? _dropDown;

    /// <summary>Nothing is chosen any more.</summary>
    public void Clear()
    {
        _dropDown?.SetSilently(-1);
        _dropDown?.Caption!.Text = "";
    }

    protected override Component Build(Area column)
    {
        var block = column.Column(Gap.Tight).Named(item.Name);
        CheatCards.Words(block, item.Name, item.Color, TextSize.Body);
        // IndexOf gives -1 for a start value that is not among the options, and Math.Max turns
        // that into 0, the first option.
        var dropDown = _dropDown = block.DropDown(item.Options, Math.Max(0, item.Options.ToList().IndexOf(item.StartValue))).Named("options");
        dropDown.Caption!.Raw = true;
        dropDown.List = BuildList(column.Object.GetAbove<CheatsWindow>()!.Get<Area>()!);
        dropDown.Changed.Add(index =>
        {
            if (item.ResetOptionsOnCallback) dropDown.SetSilently(-1);
            item.OnValueChanged(item.Options[index]);
        });
        return block;
    }

    private DropDownList BuildList(Area window)
    {
        const int Beyond = -4000;
        // Five options give 5 * 72 = 360 plus the two gaps; forty are held to 16 * 72 = 1152 plus
        // the gaps, and the rest is reached by scrolling.
        float height = Math.Min(item.Options.Count, MostRows) * RowHeight + 2 * Gap.Large;
        var popup = window.Box("choices").At(0, 0, ListWidth, height, Corner.Middle).Hidden();
        popup.Plate("window/dim").Inset(Beyond, Beyond, Beyond, Beyond);
        popup.Card().Inset();
        var row = popup.Box("list").Inset(Gap.Medium, Gap.Medium, Gap.Medium, Gap.Large)
            .List(0, default(Padding)).Box("row").Sized(height: RowHeight).Hidden();
        row.Object.Add(new Image { TakesHits = true });
        var mark = row.Well().Inset().Get<Image>()!;
        var text = row.Heading(size: TextSize.Medium).At(Gap.Medium, 0, from: Corner.Left);
        text.Raw = true;
        // CheatsDropdownItem reads the resting place of the text in OnCreate, so the text is
        // placed before the item is added.
        row.Object.Add(new CheatsDropdownItem { Text = text });
        return popup.Object.Add(new DropDownList { Row = row.Object.Add(new Toggle { Mark = mark }) });
    }
}
