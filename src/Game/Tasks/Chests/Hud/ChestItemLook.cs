using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How an item of the chest game looks and sounds.</summary>
/// <param name="Cube">The plate of a cube that has shown it.</param>
/// <param name="Icon">Null for the one that is written.</param>
/// <param name="Arc">How far it swings aside when it flies.</param>
internal sealed record ChestItemLook(string Cube, string? Icon, float Arc, string CardSound, string FlySound)
{
    public static ChestItemLook Of(ItemType item) => item switch
    {
        ItemType.Key => new("chest/cube.key", "sign/key", 222, AudioController.MGCardKeyTrigger, AudioController.MGCardKeyFlyTrigger),
        ItemType.Quantity => new("chest/cube.quantity", null, 5, AudioController.MGCardMultiplierTrigger, AudioController.MGCardMultiplierFlyTrigger),
        _ => new("chest/cube.rare", "sign/quality", 5, AudioController.MGCardBatteryTrigger, AudioController.MGCardBatteryFlyTrigger),
    };
}

/// <summary>The picture of an item, on a cube or in the air.</summary>
internal sealed class ChestItemPicture : Component, ILayout
{
    private const float Size = 132;

    private Image _icon = null!;
    private TextLabel _mark = null!;

    public CanvasGroup Group { get; private set; } = null!;

    public void Build(Area area)
    {
        area.Sized(Size, Size);
        Group = area.Object.Add(new CanvasGroup { TakesHits = false });
        _icon = area.Icon("sign/key", Size).At(0, 0, from: Corner.Middle);
        _mark = area.Text("button/red.large", Phrase.Plain("×2"), TextSize.Huge).At(0, -4, Size * 1.3f, Size, Corner.Middle);
    }

    public void Show(ItemType item)
    {
        string? icon = ChestItemLook.Of(item).Icon;
        _mark.Object.SetActive(icon is null);
        _icon.Object.SetActive(icon is not null);
        if (icon is not null) _icon.Sprite = Sprites.Get(icon);
        Object.SetActive(true);
    }
}
