using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CraneTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _bay = new("bay");
    private readonly Truck _truck;
    private readonly Pose _holder;

    public CraneTests()
    {
        _bay.Pose.LocalAngles = new(0, 77.76f, 0);
        _bay.Pose.LocalPosition = new(30, 1.3f, -40);
        _holder = Put(4, 0, -6);
        _truck = new Truck(Put(-4, 4.4f, 3));
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_box_is_grabbed_at_its_holder_and_dropped_at_its_place_on_the_truck()
    {
        var crane = Build<CraneMoving>();
        float Piston() => Vector3.Distance(crane._slider.Position, crane._graber.Position);
        float rest = Piston();
        Vector3? grabbed = null, dropped = null;
        _truck.Changed = () => dropped = crane._box.Pose.Position;

        crane.TakeBox(_holder, _truck, () => grabbed = crane._box.Pose.Position);
        _host.StepUntil(() => grabbed is not null);
        Assert.True(crane._box.ActiveSelf && crane.IsCarrying);
        Assert.Equal(Piston() / rest, crane._piston.LocalScale.Z, .001f);

        _host.StepUntil(() => !crane.IsCarrying);
        Assert.InRange(Vector3.Distance(_holder.Position, grabbed!.Value), 0, .01f);
        Assert.InRange(Vector3.Distance(_truck.Cargo.Position, dropped!.Value), 0, .01f);
        Assert.False(crane._box.ActiveSelf);
    }

    [Fact]
    public void Pieces_that_are_still_on_the_hook_have_their_places()
    {
        var crane = Build<CapsuleCrane>();
        for (int i = 0; i < 3; i++) crane.TakeBox(_holder, _truck, static () => { });
        _host.StepUntil(() => !crane.IsCarrying);
        Assert.Equal([2, 3, 4], _truck.Places);
    }

    [Fact]
    public void A_truck_is_emptied_from_its_last_box_and_no_further()
    {
        var crane = Build<CraneMovingBigStorage>();
        int setDown = 0;
        for (int i = 0; i < 3; i++) crane.TakeBox(_holder, _truck, () => setDown++);
        _host.StepUntil(() => !crane.IsCarrying);
        Assert.Equal([1, 0], _truck.Places);
        Assert.Equal(2, setDown);
    }

    private T Build<T>() where T : CraneBase, new()
    {
        var crane = CraneBase.Build<T>(_bay, new(Stop: default, Heading: 0, Rest: 9));
        _host.Add(_bay);
        _host.Step();
        return crane;
    }

    private Pose Put(float right, float up, float forward)
    {
        var made = new SceneObject("place", _bay);
        made.Pose.LocalPosition = new(right, up, forward);
        return made.Pose;
    }

    /// <summary>Comes with two boxes, and writes down which places are touched.</summary>
    private sealed class Truck(Pose cargo) : ICargoTransporter
    {
        public Pose Cargo => cargo;

        public List<int> Places { get; } = [];

        public Action? Changed { get; set; }

        public int LoadedCount { get; private set; } = 2;

        public Pose GetCargoPosition(int placeID) => cargo;

        public void AddCargo() => throw new NotSupportedException();

        public void RemoveCargo() => throw new NotSupportedException();

        public void AddCargoAtPlace(int placeID) => Change(placeID, 1);

        public void RemoveCargoFromPlace(int placeID) => Change(placeID, -1);

        private void Change(int place, int by)
        {
            Places.Add(place);
            LoadedCount += by;
            Changed?.Invoke();
        }
    }
}
