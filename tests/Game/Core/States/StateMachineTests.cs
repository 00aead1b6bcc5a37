namespace Velmora.Game.Tests;

public sealed class StateMachineTests
{
    private readonly List<string> told = [];
    private readonly StateMachine machine = new();

    [Fact]
    public void A_machine_enters_and_ticks_its_state_and_leaves_the_last_one_alone()
    {
        machine.Tick();
        machine.SetStates(new IdleState(() => told.Add("check"), () => told.Add("enter"), () => told.Add("exit")), new HeadingToParkingState(told));
        machine.SetCurrentState(typeof(IdleState));
        machine.Tick();
        machine.SetCurrentState(typeof(HeadingToParkingState));
        Assert.Equal(["enter", "check", "forward: False", "arrived"], told);
    }

    [Fact]
    public void A_state_is_found_by_the_name_that_a_save_keeps()
    {
        machine.SetStates(new IdleState(), new HeadingToParkingState(told));
        Assert.IsType<HeadingToParkingState>(machine.GetState("headingtoparkingstate"));
        Assert.Null(machine.GetState("Parking"));

        machine.SetCurrentState(typeof(IdleState));
        var error = Assert.Throws<ArgumentException>(() => machine.SetCurrentState(typeof(LostState)));
        Assert.Equal("LostState not found in state machine", error.Message);
        Assert.IsType<IdleState>(machine.CurrentState);
    }

    private sealed class HeadingToParkingState(List<string> told) : MovingState(new Vehicle(told), () => told.Add("arrived"), backward: true);

    private sealed class LostState : EmptyState;

    private sealed class Vehicle(List<string> told) : IMovingEntity
    {
        public bool IsGoingForward { get; set; } = true;

        public void CalculatePath(Action onDestinationReachedCallback)
        {
            told.Add($"forward: {IsGoingForward}");
            onDestinationReachedCallback();
        }
    }
}
