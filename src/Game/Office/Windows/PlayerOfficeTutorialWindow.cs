/*
 * Explains the office in a dialog with an ok button that closes it. The rows come from Explain,
 * which PlayerOfficeInventoryWindow also calls for its explanation popup, so a change to Topics
 * shows in both places.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells a newcomer what the office is for.</summary>
[Window]
public sealed class PlayerOfficeTutorialWindow : PanelBase, ILayout
{
    /// <summary>
    /// Each icon is paired with the key of its sentence, and the rows appear in this order.
    /// </summary>
    private static readonly (string Icon, string Text)[] Topics =
    [
        ("office/MayorFurniture", "info.equip.office"), ("office/DjLogo", "info.upgrade.office"), ("office/ActorCarRecipe", "info.craft.office"),
        ("office/DogPet", "info.pets.office"),
    ];

    private Button _okButton = null!;

    /// <summary>
    /// Can be read only after Build, which creates the button.
    /// </summary>
    public UiRect OkButtonRect => _okButton.Rect;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void Build(Area area)
    {
        var content = area.Dialog("head.office").Content;
        content.Stage(Backdrop.Teal).Hero("stage/office");

        var body = content.Body(Gap.Small);
        Explain(body);
        _okButton = body.Centred().Button("ok.office", Tint.Blue, size: ButtonSize.Large).Sized(420).Named("ok");
        _okButton.Clicked.Add(Close);
    }

    /// <summary>Adds a picture and a sentence for each thing that the player can do.</summary>
    internal static void Explain(Area column)
    {
        // The sentence takes the width that the picture leaves in its row.
        foreach (var (icon, text) in Topics)
        {
            var row = column.Row(Gap.Medium);
            row.Tile(icon);
            row.Description(text, TextSize.Medium).Fill();
        }
    }
}
