/*
 * Lets a tester move the chain of tasks by hand. Tab builds the buttons and fields; those that
 * complete, skip or place tasks change the tasks or the TaskChain directly and then call
 * SaveAndShow, so that the record and the HUD follow. A number typed into the field for it stays
 * in _number for the three buttons that place a task.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The tab of the debug menu that completes, skips and places tasks.</summary>
internal sealed class TaskCheats(TaskController tasks, bool inBlocks)
{
    private static readonly Colour Cyan = "00FFFF", Red = "FF0000", Green = "00FF00", Blue = "0000FF";

    private int _number;

    public CheatTab Tab => new("Tasks",
        new ButtonCheatItem("Complete Primary", () => Complete(0), Cyan),
        new ButtonCheatItem("Complete Secondary", () => Complete(1), Cyan),
        new ButtonCheatItem("Complete Tertiary", () => Complete(2), Cyan),
        new ButtonCheatItem("Complete All", () => Complete(0, 1, 2), Red),
        NumberField("Complete until:", SkipUntil),
        NumberField("Task Number", number => _number = number),
        new ButtonCheatItem("Set as first task", () => Force(0), Green),
        new ButtonCheatItem("Set as second task", () => Force(1), Green),
        new ButtonCheatItem("Set as third task", () => Force(2), Green),
        new ButtonCheatItem("Reset", tasks.BeginAnew, Red),
        new ButtonCheatItem("Log current task numbers", LogNumbers, Blue));

    /// <summary>
    /// Read through the controller at each use, since BeginAnew replaces the chain and with it this
    /// array.
    /// </summary>
    private TaskEntity?[] Slots => tasks.Chain.Slots;

    private static InputFieldCheatItem NumberField(string name, Action<int> take) => new(name, text =>
    {
        // Text that is no whole number is ignored.
        if (int.TryParse(text, out int number)) take(number);
    });

    private void Complete(params int[] places)
    {
        foreach (var task in places.Select(place => Slots[place]).OfType<TaskEntity>())
        {
            // The value is raised first, because a LevelTask below its goal would measure the game
            // again in CheckCondition. The reward still has to be claimed.
            task.CurrentValue = task.EndValue;
            task.CheckCondition();
        }
        tasks.SaveAndShow();
    }

    private void SkipUntil(int number)
    {
        tasks.Chain.SkipUntil(number);
        tasks.SaveAndShow();
    }

    private void Force(int place)
    {
        // Find knows the tasks ahead and in the places; MakeTask builds others, such as a claimed
        // one, from the rows of the current tier or event.
        if ((tasks.Chain.Find(_number) ?? tasks.MakeTask(_number)) is { } task) tasks.Chain.Force(task, place);
        else Journal.Error($"CHEAT: Task with id {_number} not found");
        tasks.SaveAndShow();
    }

    private void LogNumbers()
    {
        Journal.Milestone($"First: {Slots[0]?.TaskNumber}, Second: {Slots[1]?.TaskNumber}, Third: {Slots[2]?.TaskNumber}");
        Journal.Milestone($"Task blocks in test: {inBlocks}");
        Journal.Milestone("Tasks remaining: " + string.Join(',', tasks.Chain.Ahead.Select(static task => task.TaskNumber)));
    }
}
