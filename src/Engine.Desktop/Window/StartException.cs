namespace Velmora.Engine.Desktop;

/// <summary>Something without which the program cannot start; the message is one sentence for the player.</summary>
public sealed class StartException(string sentence) : Exception(sentence);
