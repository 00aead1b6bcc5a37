namespace Velmora.Game;

/// <summary>
/// A chest has given one fine module and five others: the player feeds five like these to it, and keeps his own. As long as nothing in his town
/// gains by it, he feeds them to one by which he earns more at once.
/// </summary>
internal sealed class OfficeModulesUpgradeStep : OfficeStepBase
{
    private const string Find = "MayorWall", Box = "ModuleBigLootbox";

    private static readonly string[] Materials = ["ArtistCharacter", "EngineerCharacter", "SurvivorFurniture", "ActorGarden", "CourierCharacter"];

    [Inject] private IMiniGameController _miniGame = null!;
    [Inject] private PlayerOfficeModuleUpgradeWindow _upgradeWindow = null!;

    private readonly List<string> _picked = [];
    private PlayerOfficeModuleItem? _core;

    /// <summary>The office holds the result of the upgrade, although the player has not come so far.</summary>
    private bool _isSwapped;

    /// <summary>What the lesson works with.</summary>
    public static IReadOnlyList<string> Modules { get; } = [Find, .. Materials];

    public override TutorialStep StepType => TutorialStep.OfficeModulesUpgradeStep;

    public override bool CanStart => Tutorial.GameData.IsMiniGameInTest && Office.IsInit
        && _miniGame.SessionCount >= Tutorial.GameData.Basic.MiniGame.ModuleUpgradeTutorialStepStartSessionCount;

    public override bool IsNeedless => Office.GetItemById(Find) is not { Level: 1 } || Office.HasUpgraded;

    /// <summary>What stands in the office before what only could.</summary>
    private PlayerOfficeModuleItem? BestCore => Office.GetItemById(Find) is { } find
        ? Office.UsefulModules.Where(module => module.Level == 1 && module.Rarity <= find.Rarity)
            .OrderByDescending(module => (module == find, module.IsEquipped, module.Rarity)).FirstOrDefault(find)
        : null;

    /// <summary>Once its words were heard the lesson never comes again, so a game that ends during a pause is saved as if it were over.</summary>
    public override void OnPause(bool state)
    {
        if (state && IsHeard && !_isSwapped && Materials.All(IsSpare)) Swap();
        else if (!state && _isSwapped) SwapBack();
    }

    protected override void OnHeard()
    {
        Tutorial.SetStepCompletedFlag(StepType, track: true);
        _picked.Clear();
        _isSwapped = false;
        _core = BestCore;
        CollectMaterials("tutor");
    }

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        .. Talk(90),
        .. OpenModule(() => CellOf(_core, Inventory)),
        .. PressOnCard(() => ModuleWindow.UpgradeButtonRect, OpenUpgrade),
        Lock(_upgradeWindow),
        .. Materials.Select(PickOut),
        ClickOn(() => _upgradeWindow.UpgradeButton.Rect),
        Do(() => _upgradeWindow.UpgradeButton.Clicked.Raise()),
    ];

    private void OpenUpgrade()
    {
        ModuleWindow.CallUpgradeButton();
        _upgradeWindow.Teach(Materials);
    }

    private ICommand PickOut(string id) => ClickOn(
        () => CellOf(Office.GetItemById(id), _upgradeWindow)?.Rect,
        onClick: () =>
        {
            _picked.Add(id);
            Pick(id);
        },
        until: () => _picked.Contains(id));

    private void Pick(string id)
    {
        if (CellOf(Office.GetItemById(id), _upgradeWindow) is { } cell) Office.UpgradeModuleWindowItemTapHandler(cell.MappingIndex);
    }

    /// <summary>They come after what the player has of their kind, and so are the ones that the lesson uses up.</summary>
    private void CollectMaterials(string source)
    {
        foreach (string id in Materials) Office.CollectPlayerOfficeModuleItem(source, id, 1);
    }

    private void Swap()
    {
        _isSwapped = true;
        _core!.ForceSetLevel(_core.GetLevelReachedWithPoints(Materials.Sum(id => Office.GetItemById(id)!.UpgradePointsValue)));
        foreach (string id in Materials) Office.DeleteItem(id);
    }

    /// <summary>The modules come back as new ones, so those that were picked are picked again.</summary>
    private void SwapBack()
    {
        _isSwapped = false;
        _core!.ForceSetLevel(1);
        CollectMaterials(Box);
        _picked.ForEach(Pick);
    }

    /// <summary>The player has neither put it to use nor put anything into it.</summary>
    private bool IsSpare(string id) => Office.GetItemById(id) is { IsEquipped: false, Level: 1, UpgradePoints: 0 };
}
