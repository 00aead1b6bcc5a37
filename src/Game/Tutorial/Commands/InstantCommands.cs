namespace Velmora.Game;

// Commands that are done as soon as they have acted.

/// <summary>Does anything.</summary>
/// <param name="invertedCall">It completes first, for an action that ends the scene.</param>
public class CustomActionCommand(Action executeCallback, Action action, bool invertedCall = false) : CommandBase(executeCallback)
{
    public override void Execute()
    {
        if (!invertedCall) action();
        Complete();
        if (invertedCall) action();
    }
}

/// <summary>Closes a window that is not locked.</summary>
public sealed class ForceCloseWindowCommand(Action executeCallback, PanelBase panel) : CustomActionCommand(executeCallback, panel.Close);

/// <summary>Wakes a fleet.</summary>
public sealed class ActivateEntityCommand(Action executeCallback, IAwakeEntities entityController)
    : CustomActionCommand(executeCallback, entityController.AwakeEntities);

/// <summary>Allows or forbids the player to wake a fleet.</summary>
public sealed class SetCanAwakeEntitiesCommand(Action executeCallback, IAwakeEntities entities, bool canAwakeEntities)
    : CustomActionCommand(executeCallback, () => entities.SetCanAwake(canAwakeEntities));

/// <summary>Raises the money to what the lesson is about to spend.</summary>
public sealed class SetSoftCurrencyCommand(Action executeCallback, IInitCurrency initCurrency, double value)
    : CustomActionCommand(executeCallback, () => initCurrency.InitForTutorial(value));
