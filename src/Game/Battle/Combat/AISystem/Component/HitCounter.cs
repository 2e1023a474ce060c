namespace Vitrail.Battle.AI;

/// <summary>
/// Counts the hits on an agent's combatant and on its target. It is the tree's only subscription to the damage system,
/// so none is left behind in a pooled tree.
/// </summary>
public sealed class HitCounter(AIAgent agent)
{
    private DamageSystem? damageSystem;

    public int OnSelf { get; private set; }
    public int OnTarget { get; private set; }

    public void Subscribe()
    {
        if (damageSystem != null)
            return;
        damageSystem = agent.World.EntityWorld.SystemManager.GetSystem<DamageSystem>();
        damageSystem.EntityBeHitEventHandler += OnEntityBeHitEventHandler;
    }

    public void Unsubscribe()
    {
        damageSystem?.EntityBeHitEventHandler -= OnEntityBeHitEventHandler;
        damageSystem = null;
    }

    private void OnEntityBeHitEventHandler(object? sender, EntityBeHitEventArgs hit)
    {
        if (hit.Target == agent.Self)
            OnSelf++;
        if (hit.Target == agent.Target)
            OnTarget++;
    }
}
