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

    /// <summary>What lies closer to the beginning of a count comes from a server without a clock.</summary>
    private const uint LeastSeconds = 1000;

    /// <summary>The count of seconds runs over in 2036. What it had half way, in 1968, it has again in 2104.</summary>
    private const uint HalfCount = 1u << 31;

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
        // A look-up cannot be stopped everywhere, but need not be waited for, and may fail unheard.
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
        uint seconds = BinaryPrimitives.ReadUInt32BigEndian(packet[Seconds..]);
        ulong fraction = BinaryPrimitives.ReadUInt32BigEndian(packet[Fraction..]);
        if (seconds < LeastSeconds) return null;
        return Beginning.AddSeconds(seconds + (seconds < HalfCount ? 1L << 32 : 0)).AddMilliseconds(fraction * 1000 >> 32);
    }
}
