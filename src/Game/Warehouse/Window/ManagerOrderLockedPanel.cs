/*
 * Shows a grey card with a padlocked portrait, a requirement text and a button to the managers. It
 * decides nothing itself: the caller supplies the portrait, the text, the button's state and its
 * callback, all after Build has made the controls.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Says what it takes until the warehouse sells by itself, and leads to the managers.</summary>
public sealed class ManagerOrderLockedPanel : Component, ILayout
{
    private Image _portrait = null!;
    private TextLabel _requirementText = null!;
    private Button _button = null!;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow(Tint.Grey);
        var tile = card.Tile("menu/managers", 126);
        // Relies on the picture being the tile's first child. The image is kept so that
        // SetPortrait can swap its sprite without rebuilding the tile.
        _portrait = tile.Object.Children[0].Get<Image>()!;
        tile.Padlock();
        var lines = card.Column(Gap.Tight).Fill();
        lines.Heading("autoorder.SnO");
        _requirementText = lines.Description();
        _button = card.Button("managers.SnO", Tint.Blue, size: ButtonSize.Small).Sized(240).Named("to managers");
    }

    public void SetButtonCallback(Action callback) => _button.Clicked.Add(callback);

    public void SetActiveButton(bool state) => _button.Interactable = state;

    public void SetRequirementText(Phrase text) => _requirementText.Say(text);

    public void SetPortrait(string icon) => _portrait.Sprite = Sprites.Get(icon);
}
