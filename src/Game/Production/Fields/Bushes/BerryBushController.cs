namespace Velmora.Game;

/// <summary>A bush: ripe, then picked, then watered, then growing in two halves until it is ripe again.</summary>
public sealed class BerryBushController : IBush
{
    private readonly FieldEffects _effects;
    private BerryBushesParameters _bushesParameters;
    private Deadline _growingEnd, _ripeningEnd;

    /// <summary>The new tree may take the place of the old one when the bush is watered next.</summary>
    private bool _modelChangeAllowed;

    /// <param name="newTree">What the bush will become, if anything.</param>
    /// <param name="saved">Null for a new bush, which is ripe. Its worker begins anew.</param>
    public BerryBushController(
        int id, int fieldId, TreeParametersData tree, TreeParametersData? newTree, BushView view, FieldEffects effects, BushSnapshot? saved)
    {
        Id = id;
        FieldId = fieldId;
        BerryBushView = view;
        _effects = effects;
        CurrentTreeParameters = tree;
        NewTreeParameters = newTree;
        BushState = saved?.BushState is >= BerryBushState.Full and <= BerryBushState.NeedWatering ? saved.BushState : BerryBushState.Full;
        _modelChangeAllowed = BushState == BerryBushState.NeedWatering;
        _growingEnd = After(saved?.GrowingEndTime);
        _ripeningEnd = After(saved?.RipeningEndTime);
        view.Init(tree.TreeID);
        view.SetStateBushNoAnimation(BushState);
    }

    /// <summary>Tells the new state.</summary>
    public event Action<BerryBushState>? BushStateChangedEvent;

    public int Id { get; }

    public int FieldId { get; }

    public BushView BerryBushView { get; }

    public BerryBushState BushState { get; private set; }

    public TreeParametersData CurrentTreeParameters { get; private set; }

    /// <summary>What the bush will become.</summary>
    public TreeParametersData? NewTreeParameters { get; private set; }

    /// <summary>No worker is here, and no box waits.</summary>
    public bool IsFree => _bushesParameters == BerryBushesParameters.Free;

    public bool IsAwaitingUnload => _bushesParameters == BerryBushesParameters.AwaitingUnload;

    /// <summary>Seconds from watered to ripe.</summary>
    public float GrowthTime => _effects.GrowthTime(CurrentTreeParameters);

    public void SetParameters(BerryBushesParameters parameters) => _bushesParameters = parameters;

    /// <summary>Called every frame.</summary>
    public void Grow()
    {
        if (BushState == BerryBushState.WateredGrow2 && _ripeningEnd.IsOver)
        {
            SetBushState(BerryBushState.Full);
        }
        else if (BushState == BerryBushState.WateredGrow1 && _growingEnd.IsOver)
        {
            _ripeningEnd = Deadline.In(GrowthTime / 2);
            SetBushState(BerryBushState.WateredGrow2);
        }
        BerryBushView.SetStateBush(BushState);
    }

    /// <summary>It was picked.</summary>
    public void BeginGrow() => SetBushState(BerryBushState.NeedWatering);

    public void OnWatering()
    {
        SetBushState(BerryBushState.WateredGrow1);
        _growingEnd = Deadline.In(GrowthTime / 2);
    }

    /// <summary>Plants another tree the next time that the bush is watered. While a worker is here, it has to be picked before.</summary>
    public void SetNewModelData(TreeParametersData data)
    {
        NewTreeParameters = data;
        _modelChangeAllowed = IsFree;
    }

    /// <summary>It is this tree at once, and waits for water.</summary>
    public void CheatReplant(TreeParametersData tree)
    {
        BushState = BerryBushState.NeedWatering;
        Become(tree);
        BerryBushView.SetStateBushNoAnimation(BushState);
    }

    public void CheatSetState(BerryBushState state)
    {
        SetBushState(state);
        BerryBushView.SetStateBushNoAnimation(state);
    }

    public BushSnapshot GetSnapshot() => new()
    {
        ID = Id,
        BushState = BushState,
        BushParameters = _bushesParameters,
        GrowingEndTime = SecondsTo(_growingEnd, BerryBushState.WateredGrow1),
        RipeningEndTime = SecondsTo(_ripeningEnd, BerryBushState.WateredGrow2),
        CurrentBushModelID = CurrentTreeParameters.TreeID,
        NewBushModelID = NewTreeParameters?.TreeID,
    };

    private void SetBushState(BerryBushState state)
    {
        if (BushState == state) return;
        BushState = state;
        BushStateChangedEvent?.Invoke(state);
        if (state == BerryBushState.NeedWatering) _modelChangeAllowed = true;
        else if (state == BerryBushState.WateredGrow1 && _modelChangeAllowed && NewTreeParameters is { } tree) Become(tree);
    }

    private void Become(TreeParametersData tree)
    {
        BerryBushView.Init(tree.TreeID);
        BerryBushView.UpdateGrowVariants(BerryBushState.None);
        CurrentTreeParameters = tree;
        NewTreeParameters = null;
    }

    private static Deadline After(float? seconds) => seconds > 0 ? Deadline.In(seconds.Value) : default;

    private float SecondsTo(Deadline end, BerryBushState during) => BushState == during && !end.IsOver ? (int)end.SecondsLeft : -1;
}
