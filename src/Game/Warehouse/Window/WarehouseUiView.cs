using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The warehouse window: what is in stock, the order under way, and those to choose from.</summary>
[Window]
public sealed partial class WarehouseUiView : PanelBase
{
    /// <summary>In percent.</summary>
    private const int NearlyFull = 90;

    private readonly List<ProductsTypeLoadPanel> _productLoadPanels = [];
    private TextLabel _totalProductCountText = null!, _estimatedCostText = null!;
    private Bar _currentLoad = null!;
    private Area _boosters = null!;
    private Button _suddenSaleHardBuyButton = null!, _speedUpHardBuyButton = null!;
    private Button _idleLoaderButton = null!, _idleLoaderWorkshopButton = null!;
    private TextLabel _suddenSaleEffect = null!, _speedUpEffect = null!;
    private int _totalProductCount;

    public CurrentSaleOrderPanel CurrentSaleOrder { get; private set; } = null!;
    public NewOrdersPanel NewOrders { get; private set; } = null!;
    public WaitNewWorkshopOrderPanel WaitNewWorkshopOrder { get; private set; } = null!;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetCurrentLoad(0, 0, 0);
        LocalizationController.LocalizeOnDataLoaded(ShowCount);
    }

    /// <param name="capacity">The stored share in percent.</param>
    public void SetCurrentLoad(int totalProductCount, int capacity, double estimatedCost)
    {
        (_totalProductCount, _estimatedCostText.Text) = (totalProductCount, Utils.ShortString(estimatedCost));
        ShowCount();
        _currentLoad.Tint = capacity >= NearlyFull ? Tint.Red : Tint.Yellow;
        _currentLoad.Show(capacity / 100f, $"{capacity}%");
    }

    public void SetLoaded(int count, ProductType type) => _productLoadPanels[(int)type].SetCount(count);

    /// <param name="suddenSaleEffect">How long it would last, as is that of the other booster.</param>
    public void InitBoosters(string suddenSalePrice, string suddenSaleEffect, string speedUpPrice, string speedUpEffect)
    {
        _boosters.Object.SetActive(true);
        (_suddenSaleHardBuyButton.Get<ButtonLook>()!.Label.Text, _suddenSaleEffect.Text) = (suddenSalePrice, suddenSaleEffect);
        (_speedUpHardBuyButton.Get<ButtonLook>()!.Label.Text, _speedUpEffect.Text) = (speedUpPrice, speedUpEffect);
    }

    /// <summary>The loaders of the order sleep, and a tap can wake them.</summary>
    public void SetActiveIdleLoaderButton(bool value) => _idleLoaderButton.Object.SetActive(value);

    public void SetActiveIdleLoaderWorkshopButton(bool value) => _idleLoaderWorkshopButton.Object.SetActive(value);

    public void SetIdleLoaderButtonCallback(Action callback) => OnClick(_idleLoaderButton, callback);

    public void SetIdleLoaderWorkshopButtonCallback(Action callback) => OnClick(_idleLoaderWorkshopButton, callback);

    private void ShowCount() => _totalProductCountText.Text = LocalizationController.Localize("pool.product.SnO", _totalProductCount);

    private static void OnClick(Button button, Action callback) => button.Clicked.Add(() =>
    {
        callback();
        AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
    });
}
