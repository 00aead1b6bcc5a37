namespace Velmora.Engine;

/// <summary>How a model is drawn, which is what it costs.</summary>
public enum ModelUse
{
    /// <summary>Stands still: lit once, part of the kept picture of the place.</summary>
    Standing,

    /// <summary>
    /// Drives, walks, sways or comes and goes without changing its shape: a small picture for each heading, shared by all that look
    /// alike. Hundreds cost little.
    /// </summary>
    Travelling,

    /// <summary>Leans, moves in itself or changes its material: its own mesh, drawn anew whenever it has turned or changed.</summary>
    Working,
}

/// <summary>Shows a model at the place of its object.</summary>
public sealed class ModelView : Component
{
    private static readonly List<ModelView> StandingOnes = [], MovingOnes = [];
    [SceneData] private string _model = "";
    [SceneData] private ModelUse _use;
    private Material? _own;
    private bool _isShown;

    /// <summary>All that are to be drawn.</summary>
    public static IEnumerable<ModelView> Shown => StandingOnes.Concat(MovingOnes);

    /// <summary>Those of them that stand still, in the order in which they appeared.</summary>
    public static IReadOnlyList<ModelView> Standing => StandingOnes;

    /// <summary>The others, in the same order.</summary>
    public static IReadOnlyList<ModelView> Moving => MovingOnes;

    public string Model
    {
        get => _model;
        set
        {
            _model = value;
            Drawn = Variant.Of(value);
        }
    }

    /// <summary>The model as the place in which it appeared has it.</summary>
    public string Drawn { get; private set; } = "";

    public ModelUse Use
    {
        get => _use;
        set
        {
            var before = Kind;
            _use = value;
            if (_isShown && before != Kind && before.Remove(this)) Kind.Add(this);
        }
    }

    /// <summary>Off for a moving part high on something whose own shadow is enough.</summary>
    [field: SceneData] public bool ThrowsShadow { get; set; } = true;

    /// <summary>Shared by all that were given it.</summary>
    [field: SceneData] public Material? Material { get; set; }

    /// <summary>The material of this model alone: a copy that takes the shared one's place when it is first asked for.</summary>
    public Material OwnMaterial
    {
        get
        {
            if (_own is null || _own != Material) Material = _own = Material?.Copy() ?? new Material(Model);
            return _own;
        }
    }

    /// <summary>The frame in which it appeared.</summary>
    public long ShownSince { get; private set; }

    private List<ModelView> Kind => _use == ModelUse.Standing ? StandingOnes : MovingOnes;

    protected internal override void OnEnable()
    {
        _isShown = true;
        ShownSince = Clock.Frame;
        Drawn = Variant.Of(_model);
        Kind.Add(this);
        if (Model.Length > 0 && !Models.Has(Model)) MissingArt.Report("model", Model);
    }

    protected internal override void OnDisable()
    {
        _isShown = false;
        Kind.Remove(this);
    }
}
