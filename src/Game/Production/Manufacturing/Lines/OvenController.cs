/*
 * Extends the shared stage controller with the delivery of capsules and the tutorial's hold on the
 * first oven. AddToStorage runs a coroutine on the oven's view, which hands the capsules over one
 * by one and releases them for baking together at the end. The tutorial flag is kept here because
 * it can be set before the first oven exists; CreateManufacturer then passes it on.
 */
using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The ovens, and the delivery of capsules to them.</summary>
public sealed class OvenController() : ProductManufacturerController<OvenManufacturer>(MachineKind.Oven), IOven, ITutorialControlled
{
    private static readonly Wait AfterCapsule = Wait.Seconds(.2), AfterDelivery = Wait.Seconds(.5);

    [Inject] private ITasksButton _tasksButton = null!;

    private bool _isInTutorial;

    public override void Init()
    {
        _cheats.RegisterTab(new CheatTab(CheatTabName, new ButtonCheatItem("Fill capsules", FillWithCapsules, CheatColour)));
        base.Init();
    }

    public IReadOnlyList<int> GetStorageToAddList() => GetStorageToTakeList();

    /// <summary>
    /// An oven that is not bought has no room, while AddToStorage indexes the list directly and
    /// needs the id of a bought one.
    /// </summary>
    public int GetStorageAvailableSpace(int id) => id < _entityContainer.Count ? _entityContainer[id].RoomForCapsules : 0;

    public void AddToStorage(int count, int id, OvenLoaderView? transportView, Action? unloadCallBack, Action? onEachUnload)
    {
        ViewOf(id).Run(Deliver(_entityContainer[id]));

        IEnumerator Deliver(OvenManufacturer oven)
        {
            for (int i = 0; i < count; i++)
            {
                oven.ReceiveCapsule();
                transportView?.RemoveCargo();
                onEachUnload?.Invoke();
                yield return AfterCapsule;
            }
            yield return AfterDelivery;
            // The capsules become usable only now, all at once: three of them take 3 × .2 + .5 =
            // 1.1 seconds.
            oven.EndDelivery(count);
            unloadCallBack?.Invoke();
        }
    }

    public void EnableTutorial(TutorialStep stepName)
    {
        if (stepName == TutorialStep.BuyOven) _isInTutorial = true;
    }

    public void DisableTutorial(TutorialStep stepName)
    {
        // The step is not looked at: whichever one ends, the first oven takes its normal time from
        // its next production on.
        _isInTutorial = false;
        if (_entityContainer is [var first, ..]) first.SetTutorialMode(false);
    }

    protected override ManufacturerView ViewOf(int id) => _getManufacturerView.GetOvenManufacturerView(id);

    protected override OvenManufacturer CreateManufacturer(MachineSetup setup)
    {
        var oven = new OvenManufacturer(setup, _getManufacturerView.GetOvenManufacturerView(setup.Id));
        oven.SetTutorialMode(_isInTutorial && setup.Id == 0);
        return oven;
    }

    /// <summary>The tasks come with the second oven.</summary>
    protected override ProductManufacturer Build(int id)
    {
        // Restored ovens go straight to Add, so this runs only for newly built ones.
        var oven = base.Build(id);
        if (id > 0) _tasksButton.SetActivateButtonState(true);
        return oven;
    }

    private void FillWithCapsules()
    {
        foreach (var oven in _entityContainer) AddToStorage(oven.RoomForCapsules, oven.Id, null, null, null);
    }
}
