namespace Velmora.Game;

/// <summary>The workshop in one of its two ages: as a building site, or as the house that builds from blueprints.</summary>
internal abstract class WorkshopBehaviour(IDataBase db)
{
    public const int UnitsInPanel = 4;

    /// <summary>Something that the player sees is different now.</summary>
    public event Action? Changed;

    public abstract WorkshopStage Stage { get; }

    /// <summary>The stages of construction that are finished.</summary>
    public abstract int Level { get; }

    /// <summary>A site has only products.</summary>
    public abstract MaterialAmounts Stock { get; }

    public abstract MaterialAmounts Capacity { get; }

    public abstract bool CanCreateWarehouseToWorkshopOrder { get; }

    /// <inheritdoc cref="IWorkshop.TimeUntilComplete"/>
    public abstract (string? Key, long Seconds) TimeUntilComplete { get; }

    /// <summary>Until then none of its adverts can be skipped.</summary>
    public DbValue<GameTimestamp?> AdvertsLockedUntil { get; } = new(db, "workshop.skip_time_button_timestamp", null, SaveType.CityDependent);

    /// <summary>The site counts them in panels, the house in quarters of a panel.</summary>
    protected DbValue<float> CollectedProducts { get; } = new(db, "workshop.materials_collected", 0, SaveType.CityDependent);

    public abstract void CollectMaterials(ProductType type, int count);

    /// <summary>Shortens whatever is being built.</summary>
    public abstract void OnTimeSkipPurchase(int seconds);

    public abstract void Pause(bool isAway);

    public virtual void Tick() { }

    /// <summary>The player moves to the next tier.</summary>
    public virtual void Reset() { }

    /// <summary>Back to an empty site; it counts from the next start on.</summary>
    public virtual void CheatReset() => CollectedProducts.Reset();

    protected void OnChanged() => Changed?.Invoke();
}
