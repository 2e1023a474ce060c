namespace Vitrail.Battle;

/// <summary>Plays a death, then hides the body and releases its entity.</summary>
public abstract class BaseDieSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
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
        Caster.InterruptOngoingModifiers();
        Context.UserInput.ReleaseAllInput();
        if (IsInterrupted)
            yield break;
        (Entity.GetComponent<EntitySceneObjectComponent>() as SceneObjectComponent)?.DisableRendererComponent();
        Entity.GetComponent<CleanupComponent>()!.ConsumeFirstObtainedTicket();
    }
}
