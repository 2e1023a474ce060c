/*
 * Handles what airborne crowd control has in common: one damaging wall hit and the effects of
 * landing. Attaching subscribes to the target's wall collisions until exit, so a subclass that
 * overrides OnDelayedAttachAsMain must call the base method. Subclasses decide through CanHitWall
 * when a wall counts, and call TriggerLandingEvents themselves when the body lands.
 */
namespace Vitrail.Battle;

/// <summary>Crowd control that takes the target off its feet: it may hit a wall on its way, and it lands.</summary>
public abstract class AirborneModifier(ModifierInfo info, ModifierContext context, Lifetime lifetime)
    : BaseModifier(info, context, lifetime)
{
    private const float LandingEffectSeconds = 10;

    private bool isWallHit;

    public override bool IsBuff => false;

    /// <summary>Whether touching a wall hurts now.</summary>
    protected abstract bool CanHitWall { get; }

    protected override void OnDelayedAttachAsMain()
    {
        // The local keeps the same movement object for both lines, so the handler is removed from
        // the object it was added to.
        var movement = TargetMovement;
        movement.WallCollisionHandler += OnWallCollision;
        UndoOnExit(() => movement.WallCollisionHandler -= OnWallCollision);
    }

    protected virtual void OnWallHit() { }

    protected void TriggerLandingEvents(IReadOnlyList<JumpAction.Event> events)
    {
        foreach (var landing in events)
        {
            if (landing.ShowTriggerType() != JumpAction.Event.TriggerType.OnGroundLanding)
                continue;
            // Landing events other than template effects and camera shakes are passed over without
            // an error.
            if (landing is JumpAction.VfxEvent { fx: VfxAction.SpawnTemplateVfx vfx })
                ModifierEffects.PlayDetached(vfx, LandingEffectSeconds, Context.Environment, Carrier);
            else if (landing is JumpAction.CameraFxEvent { fx: CameraAction.ShakeFx shake })
                Context.Environment.ShakeCamera(shake);
        }
    }

    private void OnWallCollision(object? sender, WallCollisionEventArgs collision)
    {
        if (isWallHit || !CanHitWall)
            return;
        // Set before the damage is dealt, so a further collision, even one raised meanwhile,
        // returns above.
        isWallHit = true;
        OnWallHit();
        var wallHit = Context.Factory.WallHit;
        // Damage is credited to the skill where the context has one, otherwise to this modifier.
        var source = Context.SkillId is { } id ? DamageFromAttack.Source.FromSkill(null, id) : DamageFromAttack.Source.FromModifier(this);
        var damage = CreateDamage(new(source), wallHit.damageScale * Context.DamageScale);
        foreach (var config in wallHit.modifiers)
            damage.AddModifierInfo(CastProjectileAction.OnHitPhase.Damaged, ModifierInfoFactory.CreateFrom(null, config));
        TargetHealth.ReceiveDamage(damage);
    }
}
