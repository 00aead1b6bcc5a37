using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One step of a building's work: its clip, and what else moves, fills or appears with it.</summary>
[SceneData]
public sealed class AnimationClipWeighted
{
    public required Clip clip;

    /// <summary>It is played slower or faster, so that the work takes as long as the production.</summary>
    public bool scaling;

    /// <summary>What fills and what smokes in it does so in the colour of the product.</summary>
    public bool color_anim;

    /// <summary>The next step tells that this one is over.</summary>
    public bool trigger_callback_on_end;

    public List<ShaderAnimationObject> shader_animation_objects = [];

    /// <summary>People who get the clip's name as a trigger.</summary>
    public List<SceneObject> character_animation_objects = [];

    public List<VFX_object> vfx_objects = [];
    public List<DisableObject> disable_objects = [];
}

/// <summary>A part that fills during a step, or drains.</summary>
public readonly record struct ShaderAnimationObject(SceneObject _object, bool _filling);

/// <summary>Whether a particle effect sends out anything from a step on.</summary>
public readonly record struct VFX_object(SceneObject obj, bool emission);

/// <summary>Whether an object is shown from a step on.</summary>
public readonly record struct DisableObject(SceneObject _object, bool _enabled);

/// <summary>The colour of a product, and how far the hue of what fills with it is turned.</summary>
public readonly record struct ShaderColorAnimation(Colour col, float hue);
