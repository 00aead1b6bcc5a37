using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The stage on which a box drops, rattles, throws off its lid, and then shakes out one reward after the other.</summary>
public sealed partial class LootboxView : Component
{
    private const string Arrive = "arrive", Shake = "shake", Vanish = "vanish", Closed = "closed", Thrown = "thrown";

    private SceneObject _activeZone = null!;
    private Animator _box = null!, _lid = null!;
    private ModelView _bodyModel = null!, _lidModel = null!;
    private ParticleEmitter[] _confetti = [];
    private ParticleEmitter _coins = null!;

    /// <summary>The box throws out a reward.</summary>
    public Listeners OnShake { get; } = new();

    /// <summary>Whether the next reward can be shown; until then the box goes on rattling.</summary>
    public Func<bool> HasReward { private get; set; } = static () => true;

    /// <summary>A show is on.</summary>
    public bool IsActive => _activeZone.ActiveSelf;

    /// <summary>The model and picture of a box; one without its own looks like the free box.</summary>
    public static string ModelOf(string boxId) =>
        "lootbox/" + (Enum.TryParse(boxId.Replace("Reward", ""), ignoreCase: true, out LootboxesType kind) ? kind : default)
            .ToString().ToLowerInvariant();

    public void Activate(string boxId)
    {
        (_bodyModel.Model, _lidModel.Model) = (ModelOf(boxId) + ".body", ModelOf(boxId) + ".lid");
        foreach (var emitter in _confetti.Append(_coins)) emitter.Stop();
        _activeZone.SetActive(true);
        _box.Play(Arrive);
        _lid.Play(Closed);
    }

    /// <summary>At once, whatever the box is doing.</summary>
    public void ShakeAgain() => _box.Play(Shake);

    public void ScaleDown() => _box.Play(Vanish);

    public void Hide() => _activeZone.SetActive(false);

    protected override void OnCreate() => ViewHolder.AddView(this, 0);

    private void BoxShaking()
    {
        if (!HasReward())
        {
            ShakeAgain();
            return;
        }
        if (_lid.State == Closed) Burst();
        _coins.Play();
        OnShake.Raise();
    }

    private void Burst()
    {
        _lid.Play(Thrown);
        foreach (var emitter in _confetti) emitter.Play();
        AudioController.CallTrigger(AudioController.LootboxOpenTrigger);
    }

    /// <summary>Hands the moments of the box's motion to its stage.</summary>
    private sealed class LootboxAnimatorEventReceiver(LootboxView stage) : Component
    {
        public void BoxLanding() => AudioController.CallTrigger(AudioController.LootboxLandTrigger);

        public void BoxShaking() => stage.BoxShaking();
    }
}
