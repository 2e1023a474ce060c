namespace Vitrail.Collection;

/// <summary>The effects that a model has with one of its surfaces.</summary>
public sealed class EquipmentEffectEditor : Component
{
    public List<SceneObject> fx { get; } = [];

    /// <summary>Only where the thing is shown off.</summary>
    public List<SceneObject> fxShowOff { get; } = [];

    /// <summary>Plays the outfit's own animation on the model.</summary>
    public StateAnimator? Animator { get; set; }

    public void ClearFx()
    {
        foreach (var effect in fx.Concat(fxShowOff))
            effect.Destroy();
        fx.Clear();
        fxShowOff.Clear();
        Animator?.Stop();
        Animator?.DestroyNow();
        Animator = null;
    }
}
