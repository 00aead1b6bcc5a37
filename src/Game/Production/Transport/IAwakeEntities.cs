namespace Velmora.Game;

/// <summary>A fleet that falls asleep when it has nothing to do.</summary>
public interface IAwakeEntities;
