using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A server that tells the time by NTP.</summary>
public record TimeServer(string Host, int Port = 123)
{
    /// <summary>Version 4, sent by a client.</summary>
    private const byte Request = 0x23;

    private const int PacketLength = 48, Seconds = 40, Fraction = 44;

    /// <summary>What lies closer to the beginning of the count comes from a server without a clock.</summary>
    private const ulong LeastMilliseconds = 1_000_000;

    private static readonly DateTime Beginning = new(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The time in UTC; null when the server has none. Fails when it does not answer in time, the look-up of its name included.</summary>
    public virtual async Task<DateTime?> Ask(int milliseconds, CancellationToken stop)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(stop);
        limit.CancelAfter(milliseconds);
        if (await FindAddress(limit.Token) is not { } address) return null;

        using var socket = new Socket(address.AddressFamily, SocketType.Dgram, ProtocolType.Udp);
        await socket.ConnectAsync(address, Port, limit.Token);
        byte[] packet = new byte[PacketLength];
        packet[0] = Request;
        await socket.SendAsync(packet, limit.Token);
        for (int received = 0; received < PacketLength;) received += await socket.ReceiveAsync(packet.AsMemory(received), limit.Token);
        return Read(packet);
    }

    private async Task<IPAddress?> FindAddress(CancellationToken stop)
    {
        // A look-up cannot be stopped everywhere, but nobody has to wait for it, nor hear that it failed too late.
        var lookUp = Dns.GetHostAddressesAsync(Host, stop);
        _ = lookUp.ContinueWith(static ended => ended.Exception, TaskScheduler.Default);
        var all = await lookUp.WaitAsync(stop);
        var found = Array.Find(all, static address => address.AddressFamily == AddressFamily.InterNetwork)
            ?? Array.Find(all, static address => address.AddressFamily == AddressFamily.InterNetworkV6);
        if (found is null) Journal.Error("No valid ipAddress was received");
        return found;
    }

    private static DateTime? Read(ReadOnlySpan<byte> packet)
    {
        ulong seconds = BinaryPrimitives.ReadUInt32BigEndian(packet[Seconds..]), fraction = BinaryPrimitives.ReadUInt32BigEndian(packet[Fraction..]);
        ulong milliseconds = seconds * 1000 + (fraction * 1000 >> 32);
        return milliseconds < LeastMilliseconds ? null : Beginning.AddMilliseconds(milliseconds);
    }
}
