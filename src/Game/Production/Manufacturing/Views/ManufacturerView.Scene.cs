using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public partial class ManufacturerView
{
    /// <summary>East of each machine lies a strip with what it takes in at its south end, and what it has made at its north end.</summary>
    protected const float Strip = 7, PalletHeight = .7f, ProduceScale = .9f;

    /// <summary>The machine stands to the west of its plot's middle, to leave room for the strip.</summary>
    private const float MachineEast = -1.2f;

    /// <summary>A machine that is larger than its plot steps back, which keeps its staff off the lane before it.</summary>
    private const float StepBack = 1.4f;

    private const float StackNorth = 3.5f, MoneyHeight = 14;

    [SceneData] private protected SceneObject _building = null!;
    [SceneData] private protected CityAudioSource _mainAudioSource = null!;
    [SceneData] private SceneObject _corner = null!, _platformObject = null!, _models = null!;
    [SceneData] private StorageStackView _finishedProductStorageView = null!;
    [SceneData] private MoneyEffectBase _textMoney = null!;
    [SceneData] private BuyBuildingIconView _buyBuildingIconView = null!;
    [SceneData] private ComingSiteSign _comingSign = null!;
    [SceneData] private ProductType _product;

    /// <summary>Furnishes a landmark that has its site and its hidden building already, and becomes its view.</summary>
    /// <param name="size">Of the machine; at 1 it fills its plot.</param>
    internal void Build(SceneObject place, MachineKind kind, float size)
    {
        _product = kind.Product;
        _corner = place.Find(Landmarks.Site)!;
        _building = place.Find(Landmarks.Built)!;
        new Gardener(place).Part("platform", shown: false).Put("place/builders_site", 0, 0).Home(platform => _platformObject = platform);
        string sign = MachineTexts.IconOf(kind.Type);
        _buyBuildingIconView = BuyBuildingIconView.Build(place, sign);
        _comingSign = ComingSiteSign.Build(place, sign);
        _textMoney = Add("money", place, new(MachineEast, MoneyHeight, 0)).Add(new TextMoneyEffectContainer());
        _mainAudioSource = place.Add(new CityAudioSource());

        _models = Add("models", _building, new(MachineEast, 0, size > 1 ? -StepBack : 0), size);
        new Gardener(_building).Put("production/tray", Strip, StackNorth);
        _finishedProductStorageView = Add("stack", _building, new(Strip, PalletHeight, StackNorth), ProduceScale)
            .Add(new StorageStackView { _horizontalSize = 2, _itemsStart = new(0, 0, -1.55f) });
        BuildIntake();
        place.Add(this);
    }

    /// <summary>Builds where its raw material arrives.</summary>
    private protected virtual void BuildIntake() { }

    private protected static SceneObject Add(string name, SceneObject to, Vector3 at, float scale = 1)
    {
        var added = new SceneObject(name, to);
        added.Pose.LocalPosition = at;
        added.Pose.LocalScale = new(scale);
        return added;
    }
}
