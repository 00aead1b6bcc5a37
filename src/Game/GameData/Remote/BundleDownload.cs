using System.Diagnostics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One go at fetching a package. What lies on the device stays until something whole is ready to take its place.</summary>
internal sealed class BundleDownload : IDisposable
{
    private const int Attempts = 3, Parts = 4;

    /// <summary>What the name of a package ends in before it is ready for use.</summary>
    private const string Fetched = ".fetched";

    private readonly string bundleId;
    private readonly Hash128? hash;
    private readonly float[] shares = new float[Parts];
    private readonly CancellationTokenSource stop = new();
    private readonly CancellationToken stopped;
    private readonly Stopwatch silence = Stopwatch.StartNew();
    private PackageConversion? conversion;

    /// <param name="hash">What the content host gives for it, if it does.</param>
    public BundleDownload(string bundleId, Hash128? hash)
    {
        this.bundleId = bundleId;
        this.hash = hash;
        stopped = stop.Token;
        Success = Load();
    }

    /// <summary>Never fails: false when there is no new package.</summary>
    public Task<bool> Success { get; }

    /// <summary>From 0 to 1: first it is fetched, then made ready for use.</summary>
    public float Progress => (shares.Average() + (conversion?.Progress ?? 0)) / 2;

    /// <summary>Since the content host last sent something.</summary>
    public TimeSpan Silence => silence.Elapsed;

    public void Stop() => stop.Cancel();

    /// <summary>Nobody waits for it any more.</summary>
    public void Dispose()
    {
        Stop();
        stop.Dispose();
    }

    private async Task<bool> Load()
    {
        Journal.Milestone($"BEGIN TASK FOR {bundleId}");
        bool success = await Fetch();
        Journal.Milestone($"FINISHED TASK FOR {bundleId}, success: {success}");
        if (!success) Journal.Error("FAILURE DOWNLOADING");
        return success && await Try(MakeReady);
    }

    private async Task<bool> Fetch()
    {
        Journal.Milestone($"DOWNLOADING FROM {AssetBundleLoader.GetUri(bundleId)}");
        for (int attempt = 1; attempt <= Attempts && !stopped.IsCancellationRequested; attempt++)
        {
            Journal.Milestone($"DownloadAttempt:{attempt}");
            if (await Try(FetchOnce)) return true;
        }
        return false;
    }

    private async Task FetchOnce()
    {
        var progresses = shares.Select((_, part) => new Progress<float>(share => NoteProgress(part, share)));
        byte[] file = await FileDownloader.DownloadFileInPartsAsync(AssetBundleLoader.GetUri(bundleId), [.. progresses], stopped);
        await Task.Run(() => Keep(file));
    }

    private void NoteProgress(int part, float share)
    {
        shares[part] = share;
        silence.Restart();
    }

    private void Keep(byte[] file)
    {
        if (hash is { } promised && Hash128.Of(file) != promised) throw new InvalidDataException($"The content host has listed another {bundleId}.");
        LocalBundles.Write(bundleId + Fetched, file);
    }

    private async Task MakeReady()
    {
        string fetched = LocalBundles.PathOf(bundleId + Fetched);
        conversion = Packages.Convert(fetched, LocalBundles.PathOf(bundleId));
        while (!conversion.IsDone) await Host.NextFrame();
        File.Delete(fetched);
        if (conversion.Error is { } damage) throw new InvalidDataException($"{bundleId} is no package.", damage);
        LocalBundles.Add(bundleId, hash);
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
