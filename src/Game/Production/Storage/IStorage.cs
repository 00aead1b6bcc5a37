namespace Velmora.Game;

/// <summary>Something that holds so many pieces and no more.</summary>
public interface IStorage
{
    int CurrentLoad { get; }

    int Capacity { get; set; }

    bool IsSpaceAvailable { get; }
}
