using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A cube that hides an item until it is turned over.</summary>
public sealed class CubeButton : Component, ILayout
{
    public const float Width = 226, Height = 204;

    private const string Covered = "chest/cube", Tap = "Tap", Reveal = "reveal";

    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("rest", new Clip("rest", 1))
        .State(Tap, new Clip(Tap, .16).With(Ease.InQuad).On("turning").ScaleX(1, .05).ScaleY(1, 1.1).Call(nameof(OnClickAnimationEnd)))
        .State(Reveal, new Clip(Reveal, .3).On("turning").ScaleX(.05, 1.08, 1).ScaleY(1.1, 1));

    private Button _btn = null!;
    private Image _back = null!;
    private ChestItemPicture _icon = null!;
    private Animator _animator = null!;

    public Listeners Clicked => _btn.Clicked;

    /// <summary>It stands on its edge, and must be given its item.</summary>
    public Listeners Turned { get; } = new();

    public bool IsCovered => _back.Object.ActiveSelf;

    public void Build(Area area)
    {
        _btn = area.Box("turning").Inset().PlateButton(Covered, out var face).At(0, 0, from: Corner.Middle);
        _back = face.Icon("currency/soft", 110).At(0, -7, from: Corner.Middle);
        _icon = face.Add<ChestItemPicture>().At(0, -7, from: Corner.Middle).Hidden();
        _animator = area.Object.Add(new Animator { Plan = Motion });
    }

    public void Turn() => _animator.Play(Tap);

    public void OnClickAnimationEnd() => Turned.Raise();

    public void Show(ItemType item)
    {
        ShowSide(ChestItemLook.Of(item).Cube);
        _icon.Show(item);
        _animator.Play(Reveal);
    }

    public void ResetCubes()
    {
        ShowSide(Covered);
        _icon.Hidden();
    }

    /// <summary>Only a covered cube can be clicked; the others keep their colours.</summary>
    private void ShowSide(string plate)
    {
        ((Image)_btn.Face!).Sprite = Sprites.Get(plate);
        _btn.Get<Image>()!.TakesHits = plate == Covered;
        _back.Object.SetActive(plate == Covered);
    }
}
