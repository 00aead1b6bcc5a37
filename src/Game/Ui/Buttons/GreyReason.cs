using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells why a grey button does nothing, or what it waits for.</summary>
internal sealed class GreyReason(Func<Phrase> reason) : GreyAnswer
{
    protected override Phrase Answer => reason();
}

internal static class GreyReasons
{
    public static void SayWhyGrey(this Button button, Func<Phrase> reason) => button.Object.Add(new GreyReason(reason));
}
