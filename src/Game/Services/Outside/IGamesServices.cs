namespace Velmora.Game;

/// <summary>The player's account with the store, and the games that it keeps. Answers come on the main thread.</summary>
public interface IGamesServices
{
    Task<ServiceAnswer<PlayerAccount>> SignIn();

    Task<ServiceAnswer<IReadOnlyList<SavedGame>>> FetchSavedGames();

    /// <summary>Begins a new game when there is none of that name. Of several versions, the one saved last counts.</summary>
    Task<ServiceAnswer<SavedGame>> Open(string name);

    Task<ServiceAnswer<byte[]>> Read(SavedGame game);

    /// <summary>Replaces the data and the description of an open game, and closes it.</summary>
    Task<ServiceAnswer<SavedGame>> Commit(SavedGame game, string description, byte[] data);

    void Delete(SavedGame game);

    /// <summary>Lets the player look through the saved games.</summary>
    Task ShowSelection(string title, int mostGames, bool canCreate, bool canDelete);
}

/// <summary>How a service has answered.</summary>
public enum ServiceStatus
{
    Success,
    Failed,
    TimedOut,
}

/// <summary>What a service has answered; without success there is no value.</summary>
public readonly record struct ServiceAnswer<T>(ServiceStatus Status, T? Value = default) where T : class;

/// <summary>Who has signed in.</summary>
public sealed record PlayerAccount(string Id, string Name);

/// <summary>A game that the store keeps. Only an open one can be read or replaced.</summary>
public sealed class SavedGame(string name, string description, DateTime lastModified)
{
    public string Name { get; } = name;

    public string Description { get; } = description;

    public DateTime LastModified { get; } = lastModified;

    public bool IsOpen { get; set; }
}
