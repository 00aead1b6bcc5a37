using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One tab of the shop with its page: banners at the top, sections below them.</summary>
public sealed class ShopTab
{
    private const float SlideSeconds = .3f;

    private readonly TabBar _bar;
    private readonly int _index;
    private readonly Area _lock;
    private int _banners;
    private bool _hasSticker;

    /// <param name="whyLocked">What the locked tab answers to a click.</param>
    internal ShopTab(TabBar bar, ShopTabSwitcherType type, Phrase whyLocked = default)
    {
        (_bar, _index) = (bar, (int)type);
        var page = bar.Page(_index);
        List = page.List(35, new(24, 24, 34, 34));
        page.SayWhileEmpty(List, "menu/shop", "empty.shop");
        _lock = Button.Get<Area>()!.Box("lock").Inset().Hidden();
        _lock.Padlock();
        TooltipButton.Over(_lock).Say(whyLocked);
        Button.Named($"{type}");
    }

    public Button Button => _bar[_index];

    public bool IsOpen { get; private set; } = true;

    internal Area List { get; }

    internal ScrollView Scroll => List.Object.Parent!.Get<ScrollView>()!;

    /// <summary>A tab that is not open can be reached only by what leads into it.</summary>
    public void SetOpen(bool value)
    {
        if (IsOpen == value) return;
        IsOpen = Button.Interactable = value;
        Button.Object.Children[0].Get<Image>()!.SetGrayscale(!value);
        _lock.Object.SetActive(!value);
    }

    public void SetSticker(bool value)
    {
        if (_hasSticker == (value && IsOpen)) return;
        _hasSticker = !_hasSticker;
        _bar.SetBadge(_index, _hasSticker ? "!" : "");
    }

    internal T AddBanner<T>() where T : Component, ILayout, new()
    {
        var banner = List.Add<T>();
        banner.Object.SiblingIndex = _banners++;
        return banner;
    }

    /// <param name="side">1 from the right, -1 from the left.</param>
    internal IEnumerator SlideIn(int side)
    {
        for (float passed = 0; passed < SlideSeconds; passed += Clock.RealDelta)
        {
            Shift(side * List.Rect.Size.X * (1 - Ease.OutQuad.At(passed / SlideSeconds)));
            yield return null;
        }
        Shift(0);
    }

    internal void Shift(float x) => List.Rect.AnchoredPosition = List.Rect.AnchoredPosition with { X = x };
}
