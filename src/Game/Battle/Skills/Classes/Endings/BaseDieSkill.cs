namespace Vitrail.Battle;

/// <summary>Plays a death, then hides the body and releases its entity.</summary>
public abstract class BaseDieSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    /// <summary>The body stays in the battle, for as long as the player takes to decide on a revival.</summary>
    protected virtual bool IsRevivable => false;

    public override void OnCast(Skills.Character caster)
    {
        base.OnCast(caster);
        Tasks.Run(Vanish(Entity.UniqueId), Segment.Late, caster.SceneObject);
    }

    /// <summary>Counts frame time, because hit stops and pauses of the entity must not keep a body in the battle.</summary>
    private IEnumerator<Wait> Vanish(long uniqueId)
    {
        var elapsed = 0f;
        do
        {
            yield return Wait.Frame;
            elapsed += Clock.Delta;
        } while (elapsed < Context.Config.Duration);

        // Entity objects are reused once they have left the world.
        if (!Entity.IsActive || Entity.UniqueId != uniqueId)
            yield break;
        // A revived hero keeps the modifiers that it has got since.
        if (IsRevivable && Entity.GetComponent<HealthComponent>()!.IsAlive)
            yield break;
        Caster.InterruptOngoingModifiers();
        Context.UserInput.ReleaseAllInput();
        if (IsInterrupted || IsRevivable)
            yield break;
        (Entity.GetComponent<EntitySceneObjectComponent>() as SceneObjectComponent)?.DisableRendererComponent();
        Entity.GetComponent<CleanupComponent>()!.ConsumeFirstObtainedTicket();
    }
}
