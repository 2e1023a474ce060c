namespace Vitrail.Battle;

/// <summary>The lightning along one teleport: its end runs ahead, its start follows.</summary>
public sealed class TeleportChaining : Loopable
{
    /// <summary>From the feet to the middle of the body.</summary>
    private static readonly Vector2 Middle = new(0, 1);

    private readonly TeleportAction.AroundTargetMode mode;
    private readonly Vector3 from,
        to;
    private readonly SceneObject? lightning;
    private readonly LightningBolt? bolt;
    private float elapsed;
    private bool isReturned;

    public TeleportChaining(TeleportAction.AroundTargetMode mode, Vector2 from, Vector2 to)
    {
        (this.mode, this.from, this.to) = (mode, from + Middle, to + Middle);
        if (TemplateUtils.LoadTemplate(mode.cTemplate) is not { } template)
            return;
        lightning = SimplePoolVfx.Instance.InstantiateObject(template);
        bolt = lightning.GetInChildren<LightningBolt>();
        Place();
    }

    public bool IsFinished => elapsed >= mode.cDuration;
    public bool EndsWithSkill => true;

    public void Update(float dt)
    {
        elapsed += dt;
        Place();
        if (IsFinished)
            Return();
    }

    public void LateUpdate(float dt) { }

    public void Interrupt() => Return();

    private void Place()
    {
        bolt?.Source.Transform.Position = At(elapsed - (mode.cDuration - mode.cColapseDuration), mode.cColapseDuration);
        bolt?.Destination.Transform.Position = At(elapsed, mode.cExpandDuration);
    }

    private Vector3 At(float seconds, float duration) =>
        Vector3.Lerp(
            from,
            to,
            duration > 0 ? seconds / duration
                : seconds >= 0 ? 1
                : 0
        );

    private void Return()
    {
        if (isReturned)
            return;
        isReturned = true;
        SimplePoolVfx.Instance.ReturnPool(lightning);
    }
}
