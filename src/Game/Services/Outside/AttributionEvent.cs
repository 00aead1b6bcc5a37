namespace Velmora.Game;

/// <summary>Something that happened, under the token by which the maker knows it, with what there is to say about it.</summary>
public sealed class AttributionEvent(string token) : Dictionary<string, string>
{
    public string Token => token;

    /// <summary>Only purchases have one.</summary>
    public (double Amount, string Currency)? Revenue { get; set; }
}
