/*
 * Answers requests for the network time over UDP on the loopback address, with one fixed reply or
 * none. The factories build the 48 bytes of the reply, the constructor publishes the address and
 * starts Serve, and Serve runs in the background until Dispose closes the socket under it.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;

namespace Velmora.Game.Tests;

/// <summary>A time server on this machine that always gives one time, or keeps silent.</summary>
internal sealed class LocalTimeServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free port, so several servers can run side by side.
    /// </summary>
    private readonly UdpClient _socket = new(new IPEndPoint(IPAddress.Loopback, 0));

    private LocalTimeServer(byte[]? reply)
    {
        Address = new TimeServer("127.0.0.1", ((IPEndPoint)_socket.Client.LocalEndPoint!).Port);
        // Nobody awaits the task, so the exception that ends it, after Dispose or a malformed
        // request, does not reach the test.
        _ = Serve(reply);
    }

    public TimeServer Address { get; }

    public int Requests { get; private set; }

    public static LocalTimeServer Silent() => new(null);

    /// <param name="seconds">Seconds since 1900.</param>
    /// <param name="fraction">Parts of a second, 2^32 to one.</param>
    public static LocalTimeServer Telling(uint seconds, uint fraction = 0)
    {
        byte[] reply = new byte[48];
        // The last eight bytes are the transmit time of an NTP packet: whole seconds at 40, the
        // fraction at 44, both big-endian. The rest stays zero.
        BinaryPrimitives.WriteUInt32BigEndian(reply.AsSpan(40), seconds);
        BinaryPrimitives.WriteUInt32BigEndian(reply.AsSpan(44), fraction);
        return new LocalTimeServer(reply);
    }

    /// <summary>
    /// The cast to uint drops what exceeds 32 bits, so a date after early 2036 wraps round as the
    /// protocol's own counter does.
    /// </summary>
    public static LocalTimeServer Telling(DateTime time) => Telling((uint)(long)(time - new DateTime(1900, 1, 1)).TotalSeconds);

    public void Dispose() => _socket.Dispose();

    private async Task Serve(byte[]? reply)
    {
        while (true)
        {
            var request = await _socket.ReceiveAsync().ConfigureAwait(false);
            if (request.Buffer is not [0x23, ..] || request.Buffer.Length != 48) throw new InvalidDataException("That is no request for the time.");
            // Counted before the reply is sent, so whoever has an answer finds its request noted.
            Requests++;
            if (reply is not null) await _socket.SendAsync(reply, request.RemoteEndPoint).ConfigureAwait(false);
        }
    }
}
