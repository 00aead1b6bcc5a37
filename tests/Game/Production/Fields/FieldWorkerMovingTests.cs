using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FieldWorkerMovingTests : IDisposable
{
    private readonly TestHost host = new(start: GameScenes.Register);
    private readonly FieldsView fields;
    private readonly BushView bush;

    public FieldWorkerMovingTests()
    {
        host.Load(LoadCanvas.MainSceneName);
        fields = ViewHolder.GetView<FieldsView>()!;
        fields.AddField(0);
        fields.AddField(1);
        bush = fields.GetBushView(1, 24);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_bush_of_every_field_can_be_reached()
    {
        fields.AddField(2);
        fields.AddField(3);
        var worker = Hire(picks: true);
        foreach (var field in fields.Fields)
            for (int i = 0; i < 42; i++)
            {
                Assert.True(worker.SetDestination(field.GetBush(i).GetPickingPointTransform, static () => { }, bush.Pose, 1));
                Assert.True(worker.SetDestination(field.GetBush(i).GetWateringPointTransform, static () => { }, bush.Pose, 1));
            }
    }

    [Fact]
    public void A_picker_walks_to_his_bush_turns_to_it_and_works_at_his_own_speed()
    {
        var worker = Hire(picks: true);
        int arrived = 0;
        Assert.True(worker.SetDestination(bush.GetPickingPointTransform, () => arrived++, bush.Pose, 1.6f));
        host.Step();
        Assert.Equal("walk", worker.Get<Animator>()!.State);

        host.StepUntil(() => arrived > 0, within: 60);
        host.Pass(.5);
        Assert.Equal(1, arrived);
        Assert.Equal(("work", 1.6f), (worker.Get<Animator>()!.State, (float)worker.Get<Animator>()!.Speed));
        var toBush = Vector3.Normalize((bush.Pose.Position - worker.Pose.Position) with { Y = 0 });
        Assert.True(Vector3.Dot(toBush, worker.Pose.Forward) > .99f);

        worker.AnimationBackOff();
        host.Pass(.3);
        Assert.Equal("back_off", worker.Get<Animator>()!.State);
    }

    [Fact]
    public void Water_begins_and_ends_within_half_a_second()
    {
        var worker = Hire(picks: false);
        var water = worker.Object.Children[^1];
        float Share() => water.Get<ModelView>()!.OwnMaterial["_Dissolve"];
        bool arrived = false;
        worker.SetDestination(bush.GetWateringPointTransform, () => arrived = true, bush.Pose, 3);
        host.StepUntil(() => arrived, within: 60);
        Assert.Equal(1, worker.Get<Animator>()!.Speed);
        host.Pass(.2);
        Assert.InRange(Share(), .2f, .8f);
        host.Pass(1);
        Assert.Equal(1, Share());

        for (int i = 0; i < 30; i++)
        {
            worker.AnimationBackOff();
            host.Step();
        }
        Assert.Equal(0, Share());
    }

    private FieldWorkerMoving Hire(bool picks)
    {
        var workers = Resources.Find<FieldWorkerDataSO>(FieldWorkerDataSO.Path)!;
        var template = picks ? workers.PickerOf(CityEventType.None) : workers.WatererOf(CityEventType.None);
        var worker = SceneObject.Copy(template, fields.WorkerBase.Object).Get<FieldWorkerMoving>()!;
        worker.Init(picks);
        return worker;
    }
}
