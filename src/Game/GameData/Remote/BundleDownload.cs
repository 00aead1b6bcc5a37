using System.Diagnostics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One go at fetching a package. What lies on the device stays until something whole is ready to take its place.</summary>
internal sealed class BundleDownload : IDisposable
{
    private const int Attempts = 3, Parts = 4;

    /// <summary>What the name of a package ends in before it is ready for use.</summary>
    private const string Fetched = ".fetched";

    private readonly string _bundleId;
    private readonly Hash128? _hash;
    private readonly float[] _shares = new float[Parts];
    private readonly CancellationTokenSource _stop = new();
    private readonly CancellationToken _stopped;
    private readonly Stopwatch _silence = Stopwatch.StartNew();
    private PackageConversion? _conversion;

    /// <param name="hash">What the content host gives for it, if it does.</param>
    public BundleDownload(string bundleId, Hash128? hash)
    {
        _bundleId = bundleId;
        _hash = hash;
        _stopped = _stop.Token;
        Success = Load();
    }

    /// <summary>Never fails: false when there is no new package.</summary>
    public Task<bool> Success { get; }

    /// <summary>From 0 to 1: first it is fetched, then made ready for use.</summary>
    public float Progress => (_shares.Average() + (_conversion?.Progress ?? 0)) / 2;

    /// <summary>Since the content host last sent something.</summary>
    public TimeSpan Silence => _silence.Elapsed;

    public void Stop() => _stop.Cancel();

    /// <summary>It is not needed any more.</summary>
    public void Dispose()
    {
        Stop();
        _stop.Dispose();
    }

    private async Task<bool> Load()
    {
        Journal.Milestone($"BEGIN TASK FOR {_bundleId}");
        bool success = await Fetch();
        Journal.Milestone($"FINISHED TASK FOR {_bundleId}, success: {success}");
        if (!success) Journal.Error("FAILURE DOWNLOADING");
        return success && await Try(MakeReady);
    }

    private async Task<bool> Fetch()
    {
        Journal.Milestone($"DOWNLOADING FROM {AssetBundleLoader.GetUri(_bundleId)}");
        for (int attempt = 1; attempt <= Attempts && !_stopped.IsCancellationRequested; attempt++)
        {
            Journal.Milestone($"DownloadAttempt:{attempt}");
            if (await Try(FetchOnce)) return true;
        }
        return false;
    }

    private async Task FetchOnce()
    {
        var progresses = _shares.Select((_, part) => new Progress<float>(share => NoteProgress(part, share)));
        byte[] file = await FileDownloader.DownloadFileInPartsAsync(AssetBundleLoader.GetUri(_bundleId), [.. progresses], _stopped);
        await Task.Run(() => Keep(file));
    }

    private void NoteProgress(int part, float share)
    {
        _shares[part] = share;
        _silence.Restart();
    }

    private void Keep(byte[] file)
    {
        if (_hash is { } promised && Hash128.Of(file) != promised)
            throw new InvalidDataException($"The content host has listed another {_bundleId}.");
        LocalBundles.Write(_bundleId + Fetched, file);
    }

    private async Task MakeReady()
    {
        string fetched = LocalBundles.PathOf(_bundleId + Fetched);
        _conversion = Packages.Convert(fetched, LocalBundles.PathOf(_bundleId));
        while (!_conversion.IsDone) await Host.NextFrame();
        File.Delete(fetched);
        if (_conversion.Error is { } damage) throw new InvalidDataException($"{_bundleId} is no package.", damage);
        LocalBundles.Add(_bundleId, _hash);
    }

    private static async Task<bool> Try(Func<Task> work)
    {
        try
        {
            await work();
            return true;
        }
        catch (Exception error)
        {
            Journal.Error(error.ToString());
            return false;
        }
    }
}
