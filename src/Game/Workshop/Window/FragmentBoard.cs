using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A blueprint's picture cut into its fragments; missing ones are grey.</summary>
public sealed class FragmentBoard : Component, ILayout
{
    private const float Size = 440, Seam = 6, MissingAlpha = .4f;

    private readonly List<(Area Piece, Image Picture, Sign Count)> _fragments = [];

    /// <summary>The only one in colour; null when the board shows what the player holds.</summary>
    public FragmentPart? Shown { get; private set; }

    public void Build(Area area) => area.Sized(Size, Size);

    /// <summary>Each with the number that the player holds.</summary>
    public void Show(Blueprint blueprint) =>
        Show(BlueprintLooks.Of(blueprint.ID), blueprint.Upgrades.Fragments, blueprint.Snapshot.CountAt, showsNumbers: true);

    /// <summary>Shows where a single one belongs.</summary>
    public void Show(FragmentPart part)
    {
        Shown = part;
        Show(part.Blueprint, part.Count, position => position == part.Position ? 1 : 0, showsNumbers: false);
    }

    public void FitInto(Vector2 room) => Rect.LocalScale = new(MathF.Min(room.X, room.Y) / Size);

    private void Show(BlueprintInfoItem look, int count, Func<int, int> heldAt, bool showsNumbers)
    {
        int rows = (int)MathF.Sqrt(count), columns = (count + rows - 1) / rows;
        var step = new Vector2(Size / columns, Size / rows);
        while (_fragments.Count < count) AddFragment();
        foreach (var (position, (piece, picture, number)) in _fragments.Index())
        {
            int held = heldAt(position);
            var corner = new Vector2(position % columns, position / columns) * step;
            piece.At(corner.X, corner.Y, step.X - Seam, step.Y - Seam).SetActiveOptimize(position < count);
            piece.Recolour(held > 0 ? look.Ground : Tint.Grey);
            picture.At(-corner.X, -corner.Y, Size, Size).Sprite = Sprites.Get(look.Model);
            picture.SetGrayscale(held == 0);
            picture.Colour = Colour.White.WithAlpha(held > 0 ? 1 : MissingAlpha);
            number.Text = showsNumbers ? $"{held}" : "";
            number.Get<Area>()!.Recolour(held > 0 ? Tint.Green : Tint.White);
        }
    }

    private void AddFragment()
    {
        var piece = Get<Area>()!.Plate("tile/grey");
        piece.Object.Add<Mask>();
        _fragments.Add((piece, piece.Icon("reward/blueprint", Size), piece.Tag(default).At(6, Gap.Tight, from: Corner.BottomRight)));
    }
}

internal static class FragmentIcons
{
    /// <summary>Puts a fragment in the place of an icon; without one the icon is shown as usual.</summary>
    public static void ShowFragment(this Image icon, FragmentPart? part)
    {
        icon.Enabled = part is null;
        var board = icon.Object.GetBelow<FragmentBoard>(inactiveToo: true);
        if (part is not null)
        {
            board ??= Area.On(icon.Object, Theme.Factory).Add<FragmentBoard>().At(0, 0, from: Corner.Middle);
            board.Show(part);
            board.FitInto(icon.Rect.Size);
        }
        board?.Object.SetActive(part is not null);
    }
}
