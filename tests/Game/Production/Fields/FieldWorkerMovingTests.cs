using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FieldWorkerMovingTests : IDisposable
{
    private readonly TestHost _host = new(start: GameScenes.Register);
    private readonly FieldsView _fields;
    private readonly BushView _bush;

    public FieldWorkerMovingTests()
    {
        _host.Load(LoadCanvas.MainSceneName);
        _fields = ViewHolder.GetView<FieldsView>()!;
        _fields.AddField(0);
        _fields.AddField(1);
        _bush = _fields.GetBushView(1, 24);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Every_bush_of_every_field_can_be_reached()
    {
        _fields.AddField(2);
        _fields.AddField(3);
        var worker = Hire(picks: true);
        foreach (var field in _fields.Fields)
            for (int i = 0; i < 42; i++)
            {
                Assert.True(worker.SetDestination(field.GetBush(i).GetPickingPointTransform, static () => { }, _bush.Pose, 1));
                Assert.True(worker.SetDestination(field.GetBush(i).GetWateringPointTransform, static () => { }, _bush.Pose, 1));
            }
    }

    [Fact]
    public void A_picker_walks_to_his_bush_turns_to_it_and_works_at_his_own_speed()
    {
        var worker = Hire(picks: true);
        int arrived = 0;
        Assert.True(worker.SetDestination(_bush.GetPickingPointTransform, () => arrived++, _bush.Pose, 1.6f));
        _host.Step();
        Assert.Equal("walk", worker.Get<Animator>()!.State);

        _host.StepUntil(() => arrived > 0, within: 60);
        _host.Pass(.5);
        Assert.Equal(1, arrived);
        Assert.Equal(("work", 1.6f), (worker.Get<Animator>()!.State, (float)worker.Get<Animator>()!.Speed));
        var toBush = Vector3.Normalize((_bush.Pose.Position - worker.Pose.Position) with { Y = 0 });
        Assert.True(Vector3.Dot(toBush, worker.Pose.Forward) > .99f);

        worker.AnimationBackOff();
        _host.Pass(.3);
        Assert.Equal("back_off", worker.Get<Animator>()!.State);
    }

    [Fact]
    public void Water_begins_and_ends_within_half_a_second()
    {
        var worker = Hire(picks: false);
        var water = worker.Object.Children[^1];
        float Share() => water.Get<ModelView>()!.OwnMaterial["_Dissolve"];
        bool arrived = false;
        worker.SetDestination(_bush.GetWateringPointTransform, () => arrived = true, _bush.Pose, 3);
        _host.StepUntil(() => arrived, within: 60);
        Assert.Equal(1, worker.Get<Animator>()!.Speed);
        _host.Pass(.2);
        Assert.InRange(Share(), .2f, .8f);
        _host.Pass(1);
        Assert.Equal(1, Share());

        for (int i = 0; i < 30; i++)
        {
            worker.AnimationBackOff();
            _host.Step();
        }
        Assert.Equal(0, Share());
    }

    private FieldWorkerMoving Hire(bool picks)
    {
        var workers = Resources.Find<FieldWorkerDataSO>(FieldWorkerDataSO.Path)!;
        var template = picks ? workers.PickerOf(CityEventType.None) : workers.WatererOf(CityEventType.None);
        var worker = SceneObject.Copy(template, _fields.WorkerBase.Object).Get<FieldWorkerMoving>()!;
        worker.Init(picks);
        return worker;
    }
}
