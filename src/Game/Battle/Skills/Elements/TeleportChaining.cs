/*
 * Stretches a pooled effect between the two ends of a teleport by moving two of its children.
 * Every Update places both ends from the elapsed time, and the effect goes back to the pool when
 * the duration is over or on Interrupt.
 */
namespace Vitrail.Battle;

/// <summary>The lightning along one teleport: its end runs ahead, and its start catches up when the time is nearly over.</summary>
public sealed class TeleportChaining : Loopable
{
    private readonly SceneObject effect;
    private readonly Vector2 from;
    private readonly Vector2 to;
    private readonly Timing timing;
    private float elapsed;

    public TeleportChaining(SceneObject template, Vector2 from, Vector2 to, Timing timing)
    {
        (this.from, this.to, this.timing) = (from, to, timing);
        effect = SimplePoolVfx.Instance.InstantiateObject(template);
        PlaceEnds();
    }

    public bool IsFinished { get; private set; }
    public bool EndsWithSkill => true;

    public void Update(float dt)
    {
        elapsed += dt;
        PlaceEnds();
        if (elapsed >= timing.Duration)
            Interrupt();
    }

    public void LateUpdate(float dt) { }

    public void Interrupt()
    {
        // Update calls this at the end of the time, and a later Interrupt must not return the same
        // effect twice.
        if (!IsFinished)
            SimplePoolVfx.Instance.ReturnPool(effect);
        IsFinished = true;
    }

    private void PlaceEnds()
    {
        // Negative until the last Collapse seconds, and the start stays put so long. With a
        // duration of 1 and a collapse of 0.3 it sets off at 0.7.
        var collapseElapsed = elapsed - (timing.Duration - timing.Collapse);
        Place("LightningStart", collapseElapsed < 0 ? 0 : Numbers.Progress(collapseElapsed, timing.Collapse));
        Place("LightningEnd", Numbers.Progress(elapsed, timing.Expand));
    }

    private void Place(string child, float share) => effect.FindDeepChild(child)?.Transform.Position = Vector2.Lerp(from, to, share);

    /// <summary>Seconds.</summary>
    public readonly record struct Timing(float Duration, float Expand, float Collapse);
}
