using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The place of an oven, a slicer or a temperer in the town: a quiet corner at first, then a site with a price, then the machine in its
/// grade with the stack of its products.
/// </summary>
public partial class ManufacturerView : Component
{
    private readonly List<FinishedProduct> _currentProducts = [];
    private int _gradeLvl, _manager;

    /// <summary>Its line, from 0.</summary>
    [field: SceneData] public int Id { get; init; }

    [field: SceneData] public ManufacturingType ManufacturingType { get; init; }

    public Vector3 CameraPosition => MachineCamera.Above(Object);

    /// <summary>The model that stands there; null until the machine is bought.</summary>
    public FactoryAnimation? CurrentGrade { get; private set; }

    /// <summary>Those that are seen on its stack, the oldest first.</summary>
    public IReadOnlyList<FinishedProduct> Products => _currentProducts;

    public bool IsForSale => _buyBuildingIconView.Object.ActiveSelf;

    /// <param name="need">What must grow before it is for sale.</param>
    public void Init(double price, Phrase need)
    {
        _buyBuildingIconView.SetPrice(price);
        _comingSign.Say(need);
    }

    /// <summary>Shows the building site with its price or what it waits for, or else the corner that is there before.</summary>
    public void ShowBuildingPlatform(SiteState state)
    {
        _platformObject.SetActiveOptimize(state != SiteState.Waiting);
        _corner.SetActiveOptimize(state == SiteState.Waiting);
        _buyBuildingIconView.Object.SetActiveOptimize(state == SiteState.ForSale);
        _comingSign.SetActiveOptimize(state == SiteState.Coming);
    }

    /// <summary>Puts up the model of its grade, in the place of the site or of the model before.</summary>
    public void BuyManufacture(bool playAnimation)
    {
        ShowBuildingPlatform(SiteState.Waiting);
        _corner.SetActive(false);
        _building.SetActive(true);
        if (CurrentGrade is { } old) Remove(old, playAnimation);
        CurrentGrade = Machines.Of(ManufacturingType, _models, _gradeLvl);
        CurrentGrade.SetActiveManager(_manager);
        Prepare(CurrentGrade);
        if (playAnimation) CurrentGrade.PlayBuild();
    }

    /// <summary>Only a higher grade changes the model; work that is under way goes on in the new one.</summary>
    /// <param name="currentProgress">Of that work, from 0 to 1.</param>
    public void UpdateGrade(int gradeLvl, bool playAnimation, float currentProgress)
    {
        int before = _gradeLvl;
        _gradeLvl = Math.Min(gradeLvl, Machines.Grades - 1);
        if (_gradeLvl <= before || CurrentGrade is not { } old) return;
        BuyManufacture(playAnimation);
        if (currentProgress > 0) CurrentGrade.PlayAnimationAtProgress(old.LastUsedDuration, old.LastUsedBoosterMultiplier, currentProgress);
    }

    /// <param name="cookingTime">Seconds that it really takes, at this speed.</param>
    public void StartWork(float cookingTime, float speedMod)
    {
        CurrentGrade?.PlayAnimation(cookingTime * speedMod, speedMod);
        PlayWorkSound(cookingTime * speedMod);
    }

    public virtual void AddFinishedProduct(FinishedProduct product)
    {
        _currentProducts.Add(product);
        ShowProducts();
    }

    /// <summary>The newest; null when the stack is empty.</summary>
    public FinishedProduct? TakeFinishedProduct() => _currentProducts is [.., var newest] ? TakeFinishedProduct(newest) : null;

    public FinishedProduct TakeFinishedProduct(FinishedProduct product)
    {
        if (_currentProducts.Remove(product)) ShowProducts();
        return product;
    }

    /// <summary>Where the top product lies; null when the stack is empty.</summary>
    public Pose? GetProduceViewToTake() => _finishedProductStorageView.GetProductTransform(_product, _currentProducts.Count - 1);

    public void EnableMoneyEffect(double amount)
    {
        _textMoney.EnableMoneyEffect(amount);
        AudioController.CallTriggerAt(AudioController.CashGainTrigger, _mainAudioSource);
    }

    /// <param name="figure">Counted from 1; 0 for no manager.</param>
    public void SetActiveManager(int figure)
    {
        _manager = figure;
        CurrentGrade?.SetActiveManager(figure);
    }

    /// <summary>Is called for every new model.</summary>
    protected virtual void Prepare(FactoryAnimation grade) { }

    protected virtual void PlayWorkSound(float seconds) { }

    private static void Remove(FactoryAnimation model, bool playAnimation)
    {
        if (playAnimation) model.PlayRemove(model.Object.Destroy);
        else model.Object.Destroy();
    }

    private void ShowProducts() => _finishedProductStorageView.UpdateView(_product, _currentProducts);
}
