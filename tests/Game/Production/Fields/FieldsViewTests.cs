using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FieldsViewTests : IDisposable
{
    private const int Places = 10;

    private readonly TestHost _host = new(start: GameScenes.Register);
    private readonly FieldsView _fields;
    private readonly BushView _bush;

    public FieldsViewTests()
    {
        _host.Load(LoadCanvas.MainSceneName);
        _fields = ViewHolder.GetView<FieldsView>()!;
        _fields.AddField(1);
        _bush = _fields.GetBushView(1, 41);
    }

    private FieldStorageView Storage => _fields.Fields[1].Object.GetBelow<FieldStorageView>()!;

    /// <summary>The models of the bush that are to be seen.</summary>
    private string Seen => string.Join(' ', _bush.Object.GetAllBelow<ModelView>().Select(view => view.Model));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_meadow_lies_where_a_field_is_not_bought_yet()
    {
        bool IsThere(string name) => _fields.Object.Root.FindChildRecursive(name)!.ActiveInScene;
        Assert.Equal([true, false], _fields.Fields.Skip(1).Take(2).Select(field => field.Object.ActiveInScene));
        Assert.False(IsThere("for sale 2"));
        Assert.True(IsThere("for sale 3"));
    }

    [Fact]
    public void Every_tree_of_the_sheets_can_be_planted()
    {
        var trees = GameDataBase.Load<GameData>(GameDataBase.GameDataID).GetAll<TreeParametersData>();
        Assert.NotEmpty(trees);
        foreach (var tree in trees)
        {
            _bush.Init(tree.TreeID);
            _bush.SetStateBushNoAnimation(BerryBushState.Full);
            Assert.Equal($"field/{tree.TreeID}.ripe", Seen);
        }
    }

    [Fact]
    public void A_tree_that_the_package_lacks_leaves_the_place_empty()
    {
        _bush.Init("Base_Tree");
        _bush.Init("Palm_Tree");
        _bush.SetStateBush(BerryBushState.NeedWatering);
        Assert.Equal("", Seen);
    }

    [Fact]
    public void A_bush_changes_its_looks_in_the_midst_of_growing()
    {
        _bush.Init("Base_Tree");
        _bush.SetStateBushNoAnimation(BerryBushState.Full);
        _bush.SetStateBush(BerryBushState.NeedWatering);
        _host.Pass(.2);
        _bush.SetStateBush(BerryBushState.NeedWatering);
        Assert.Equal("field/Base_Tree.ripe", Seen);
        _host.Pass(.3);
        Assert.Equal("field/Base_Tree.bare", Seen);

        _bush.SetStateBush(BerryBushState.WateredGrow1);
        _host.Pass(.5);
        Assert.Equal("field/Base_Tree.green", Seen);
        _host.Pass(2);
        Assert.False(_bush.Object.GetBelow<Animator>()!.Enabled);
    }

    [Fact]
    public void A_bush_shakes_while_it_is_picked_and_then_stands_as_before()
    {
        _bush.Init("Base_Tree");
        var tree = _bush.Object.Find("tree")!.Pose;
        float height = tree.LocalScale.Y;
        _bush.SetBerryGathering(true);
        _host.Step();
        Assert.NotEqual(height, tree.LocalScale.Y);
        _bush.SetBerryGathering(false);
        Assert.Equal(height, tree.LocalScale.Y);
        Assert.False(tree.Object.Get<BushSway>()!.Running);
    }

    [Fact]
    public void Boxes_beyond_the_last_place_are_counted_but_not_seen()
    {
        int Boxes() => Storage.Object.GetAllBelow<ModelView>().Count(view => view.Model == "produce/box");
        _fields.Fields[1].SetBoxesCount(Places - 1);
        Assert.Equal(Places - 1, Boxes());
        _fields.AddBoxesToStorage(1);
        _fields.AddBoxesToStorage(1);
        Assert.Equal(Places, Boxes());
        _fields.Fields[1].SetBoxesCount(2);
        Assert.Equal(2, Boxes());
    }

    [Fact]
    public void The_eleventh_payment_takes_the_place_of_the_first()
    {
        var money = _fields.Object.GetAllBelow<MoneyEffectBase>();
        Assert.Equal(10, money.Length);
        for (int payment = 0; payment <= money.Length; payment++) _fields.EnableMoneyEffect(payment, new(payment, 0, 3));
        Assert.Equal([10, 1, 2], money.Take(3).Select(text => MathF.Round(text.Pose.Position.X)));
    }

    [Fact]
    public void The_camera_stands_where_it_looks_at_the_field()
    {
        var field = _fields.Fields[1];
        var camera = MainCameraView.City.Root + field.CameraPosition;
        var forward = System.Numerics.Vector3.Transform(System.Numerics.Vector3.UnitZ, Turn.FromAngles(MainCameraView.Angles));
        var way = field.Pose.Position - camera;
        Assert.Equal(way.Length(), System.Numerics.Vector3.Dot(way, forward), .01f);
        Assert.Equal(0, field.CameraPosition.Y, .001f);
    }
}
