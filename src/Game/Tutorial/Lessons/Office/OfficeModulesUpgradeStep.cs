namespace Velmora.Game;

/// <summary>A chest has given one fine module and five plain ones: the player feeds them to it.</summary>
internal sealed class OfficeModulesUpgradeStep : OfficeStepBase
{
    private const string Core = "MayorWall";

    private static readonly string[] Materials = ["ArtistCharacter", "EngineerCharacter", "SurvivorFurniture", "ActorGarden", "CourierCharacter"];

    [Inject] private IMiniGameController _miniGame = null!;
    [Inject] private PlayerOfficeModuleUpgradeWindow _upgradeWindow = null!;

    private readonly List<string> _picked = [];

    /// <summary>The office holds the result of the upgrade, although the player has not come so far.</summary>
    private bool _isSwapped;

    /// <summary>What the lesson works with.</summary>
    public static IReadOnlyList<string> Modules { get; } = [Core, .. Materials];

    public override TutorialStep StepType => TutorialStep.OfficeModulesUpgradeStep;

    public override bool CanStart => Tutorial.GameData.IsMiniGameInTest && Office.IsInit
        && _miniGame.SessionCount >= Tutorial.GameData.Basic.MiniGame.ModuleUpgradeTutorialStepStartSessionCount;

    protected override bool IsNeedless => Office.HasUpgraded;

    /// <summary>The lesson never comes again, so a game that ends during a pause is saved as if it were over.</summary>
    public override void OnPause(bool state)
    {
        if (state && !_isSwapped && Materials.All(IsSpare)) Swap();
        else if (!state && _isSwapped) SwapBack();
    }

    /// <summary>The tutor brings what is gone or in use.</summary>
    protected override void OnStepStarted()
    {
        Tutorial.SetStepCompletedFlag(StepType, track: true);
        _picked.Clear();
        _isSwapped = false;
        if (Office.GetItemById(Core) is null) Collect(Core);
        foreach (string id in Materials)
            if (!IsSpare(id)) Collect(id);
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        .. Talk(90),
        .. OpenModule(Core),
        .. PressOnCard(() => ModuleWindow.UpgradeButtonRect, ModuleWindow.CallUpgradeButton),
        Lock(_upgradeWindow),
        .. Materials.SelectMany(PickOut),
        ClickOn(() => _upgradeWindow.UpgradeButton.Rect),
        Do(() => _upgradeWindow.UpgradeButton.Clicked.Raise()),
    ];

    private IEnumerable<ICommand> PickOut(string id) =>
    [
        .. ScrollTo(id, _upgradeWindow),
        ClickOn(
            () => CellOf(id, _upgradeWindow)?.Rect,
            onClick: () =>
            {
                _picked.Add(id);
                Pick(id);
            },
            until: () => _picked.Contains(id)),
    ];

    private void Pick(string id)
    {
        if (CellOf(id, _upgradeWindow) is { } cell) Office.UpgradeModuleWindowItemTapHandler(cell.MappingIndex);
    }

    private void Collect(string id) => Office.CollectPlayerOfficeModuleItem("tutor", id, 1);

    private void Swap()
    {
        _isSwapped = true;
        Office.GetItemById(Core)!.ForceSetLevel(2);
        foreach (string id in Materials) Office.DeleteItem(id);
    }

    /// <summary>The modules are new ones now, so what the player had picked is picked again.</summary>
    private void SwapBack()
    {
        _isSwapped = false;
        Office.GetItemById(Core)!.ForceSetLevel(1);
        foreach (string id in Materials) Collect(id);
        _picked.ForEach(Pick);
    }

    /// <summary>The player has neither put it to use nor put anything into it.</summary>
    private bool IsSpare(string id) => Office.GetItemById(id) is { IsEquipped: false, Level: 1, UpgradePoints: 0 };
}
