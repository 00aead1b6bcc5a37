/*
 * Checks how StateMachine switches, ticks and looks up its states. States report to the shared
 * list _told through callbacks, so one comparison proves both which calls came and in what order.
 * Vehicle reports its direction and arrives at once, which lets a moving state finish inside
 * SetCurrentState.
 */
namespace Velmora.Game.Tests;

public sealed class StateMachineTests
{
    private readonly List<string> _told = [];
    private readonly StateMachine _machine = new();

    [Fact]
    public void A_machine_enters_and_ticks_its_state_and_leaves_the_last_one_alone()
    {
        // A tick before there are any states must pass without an exception.
        _machine.Tick();
        _machine.SetStates(new IdleState(() => _told.Add("check"), () => _told.Add("enter"), () => _told.Add("exit")),
            new HeadingToParkingState(_told));
        _machine.SetCurrentState(typeof(IdleState));
        _machine.Tick();
        _machine.SetCurrentState(typeof(HeadingToParkingState));
        // The missing "exit" is part of the expectation: switching does not call the exit callback
        // of the state that is left.
        Assert.Equal(["enter", "check", "forward: False", "arrived"], _told);
    }

    [Fact]
    public void A_state_is_found_by_the_name_that_a_save_keeps()
    {
        _machine.SetStates(new IdleState(), new HeadingToParkingState(_told));
        // Lookup ignores case but needs the whole name, so "Parking" gives null.
        Assert.IsType<HeadingToParkingState>(_machine.GetState("headingtoparkingstate"));
        Assert.Null(_machine.GetState("Parking"));

        _machine.SetCurrentState(typeof(IdleState));
        var error = Assert.Throws<ArgumentException>(() => _machine.SetCurrentState(typeof(LostState)));
        Assert.Equal("LostState not found in state machine", error.Message);
        // A failed switch throws before it touches the current state.
        Assert.IsType<IdleState>(_machine.CurrentState);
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
