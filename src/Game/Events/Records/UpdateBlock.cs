using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps a new switch of the tables off while the player is in an event that an older version of the game has begun.</summary>
internal sealed class UpdateBlock(EventRecords records, EventDataContainer data)
{
    /// <param name="version">The row of the switch.</param>
    /// <param name="column">Such as "A2"; one that does not exist is off.</param>
    public bool IsOnAndFree(string version, string column)
    {
        bool IsOlder(string? other) => other != Host.Version && other != version;
        var block = records.Offers.Value.UpdateBlock;
        var running = Array.Find(records.Events,
            it => it is { State: CityEventState.Running, PlayerParticipated: true } && IsOlder(it.StartedOnVersion));
        if (running is not null && IsOlder(block.BlockedOnVersion))
        {
            Journal.Milestone(
                $"BLOCKING UPDATE {version} BECAUSE RUNNING EVENT WITH NAME {running.Type} WAS STARTED ON VERSION {running.StartedOnVersion}");
            (block.BlockedUntil, block.BlockedOnVersion) = (running.GetEndTime, Host.Version);
        }
        var until = block.BlockedUntil ?? GameTime.Now.SubtractSeconds(1);
        Save(until, block.BlockedOnVersion ?? Host.Version);
        return data.ABDatas.IsOn(version, row => typeof(ABTestData).GetField(column)?.GetValue(row) is true) && GameTime.Now.IsAfter(until);
    }

    public void Lift() => Save(GameTime.Now.SubtractSeconds(1), Host.Version);

    private void Save(GameTimestamp until, string version)
    {
        records.Offers.Value.UpdateBlock = new EventUpdateBlock { BlockedUntil = until, BlockedOnVersion = version };
        records.Offers.Save();
    }
}
