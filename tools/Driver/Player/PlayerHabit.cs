using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// How the automatic player uses one feature. Every such class is found by itself and made once for a player; in each new scene its
/// members marked with Inject are filled anew. It does only what buttons and taps call.
/// </summary>
public abstract class PlayerHabit
{
    public virtual HabitTurn When => HabitTurn.Usual;

    /// <summary>While one habit says so, only those of the first turn act; nothing is bought, no window is closed, and the player stays.</summary>
    public virtual bool TakesAllAttention => false;

    /// <summary>Money that the player saves for. Only what brings that moment nearer is bought.</summary>
    public virtual double? Goal => null;

    protected internal AutoPlayer Player { get; internal set; } = null!;

    protected GameDriver Game => Player.Game;

    protected Hands Hands => Player.Hands;

    /// <summary>Neither a lesson nor a greeting holds the screen.</summary>
    protected bool IsAtLeisure => QuietMoment.IsScreenFree(Game.Get<ITutorialBehaviour>(), Game.Get<IWelcomeReward>());

    /// <summary>Called once a second of play: claims, wakes, opens, and spends what is not money, whenever the hands are free for it.</summary>
    public virtual void Act() { }

    /// <summary>Enters what the feature does for the flow of boxes.</summary>
    public virtual void Describe(FactoryModel factory) { }

    /// <summary>What money buys here now.</summary>
    public virtual IEnumerable<Purchase> Offers(FactoryModel factory) => [];
}

/// <summary>When a habit has its turn.</summary>
public enum HabitTurn
{
    /// <summary>What holds the screen, such as lessons and greetings.</summary>
    First,

    /// <summary>What the factory waits for, before all else there is to do.</summary>
    Early,
    Usual,

    /// <summary>What leaves the scene.</summary>
    Last,
}
