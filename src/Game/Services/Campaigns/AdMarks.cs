using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A mark for every advert on the way to a lootbox, ticked when it is watched.</summary>
internal sealed class AdMarks : Component
{
    private const string Open = "adverts/mark", Ticked = "sign/tick";

    [SceneData] private readonly List<Image> _marks = [];
    [SceneData] private float _size;

    public int Count => _marks.Count;

    public static AdMarks In(Area area, float size) => area.Row(Gap.Tight).Object.Add(new AdMarks { _size = size });

    public void SetCount(int count)
    {
        while (_marks.Count < count) _marks.Add(Get<Area>()!.Icon(Open, _size));
    }

    public void Show(int watched)
    {
        for (int i = 0; i < _marks.Count; i++) _marks[i].Sprite = Sprites.Get(i < watched ? Ticked : Open);
    }
}
