using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A blueprint's picture cut into its fragments, each with the number that the player holds; missing ones are grey.</summary>
public sealed class FragmentBoard : Component, ILayout
{
    private const float Size = 440, Seam = 6, MissingAlpha = .4f;

    private readonly List<(Area Piece, Image Picture, Sign Count)> _fragments = [];

    public void Build(Area area) => area.Sized(Size, Size);

    public void Show(Blueprint blueprint)
    {
        int count = blueprint.Upgrades.Fragments;
        int rows = (int)MathF.Sqrt(count), columns = (count + rows - 1) / rows;
        var step = new Vector2(Size / columns, Size / rows);
        var look = BlueprintLooks.Of(blueprint.ID);
        while (_fragments.Count < count) AddFragment();
        foreach (var (position, (piece, picture, number)) in _fragments.Index())
        {
            int held = blueprint.Snapshot.CountAt(position);
            var corner = new Vector2(position % columns, position / columns) * step;
            piece.At(corner.X, corner.Y, step.X - Seam, step.Y - Seam).SetActiveOptimize(position < count);
            piece.Recolour(held > 0 ? look.Ground : Tint.Grey);
            picture.At(-corner.X, -corner.Y, Size, Size).Sprite = Sprites.Get(look.Model);
            picture.SetGrayscale(held == 0);
            picture.Colour = Colour.White.WithAlpha(held > 0 ? 1 : MissingAlpha);
            number.Text = $"{held}";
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
