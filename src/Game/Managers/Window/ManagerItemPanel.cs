using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A manager in a list: the card, how many more it takes to the next level, and what the manager does.</summary>
public sealed partial class ManagerItemPanel : Component
{
    private PortraitCard _managerPanel = null!;
    private Sign _attentionSticker = null!;
    private Bar _levelProgress = null!;
    private TextLabel _parameterText = null!, _requirementText = null!;

    public void Show(ManagerItem manager)
    {
        bool found = manager.Rarity != Rarity.Unknown;
        _managerPanel.Rarity = manager.Rarity;
        _managerPanel.Portrait.Sprite = Sprites.Get(manager.Portrait);
        (_managerPanel.Name.Text, _managerPanel.Level.Text) = (manager.Name, manager.Level);
        _attentionSticker.Text = manager.CanBeUpgraded ? "!" : "";
        _levelProgress.Object.SetActive(found);
        _levelProgress.Tint = manager.CanBeUpgraded ? Tint.Green : Tint.Blue;
        _levelProgress.Show(Math.Min(1, (float)manager.CardsCollected / manager.UpgradeCardCost), $"{manager.CardsCollected}/{manager.UpgradeCardCost}");
        (found ? _parameterText : _requirementText).Text = manager.Effect;
    }
}
