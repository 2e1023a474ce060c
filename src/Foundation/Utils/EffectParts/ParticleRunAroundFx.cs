/*
 * Fits the widget to an anchor and runs a limited number of the move effects below its object.
 * Setup has to come before Play, which does nothing until a Setup has found a widget. Stop reaches
 * all effects, even those beyond the current limit.
 */
namespace Vitrail.Foundation;

/// <summary>Lets effects run round the edges of a widget.</summary>
public sealed class ParticleRunAroundFx : Component
{
    public Widget? widget;
    private IReadOnlyList<ParticleMoveEffect> effects = [];
    private int max;
    private bool hasSetup;

    /// <param name="duration">Seconds of the first leg.</param>
    public void Setup(SceneObject anchor, float duration, int maxParticle, bool loop)
    {
        if (widget == null)
            return;
        hasSetup = true;
        widget.Anchors.Fill(anchor);
        widget.UpdateAnchors();
        // With 6 wanted and 4 found, 4 run.
        max = Math.Min(maxParticle, effects.Count);
        foreach (var effect in effects.Take(max))
            (effect.duration, effect.loop) = (duration, loop);
    }

    public void Play()
    {
        if (!hasSetup)
            return;
        foreach (var effect in effects.Take(max))
            effect.Play();
    }

    public void Stop()
    {
        foreach (var effect in effects)
            effect.Stop();
    }

    protected override void OnCreated() => effects = Owner.GetAllInChildren<ParticleMoveEffect>(includeInactive: true);
}
