using Vitrail.Battle.AI;

namespace Vitrail.Battle;

/// <summary>Lets a behaviour tree control a combatant.</summary>
public sealed class AIComponent : PromiseComponent
{
    private readonly BehaviourTreePool behaviourTreePool;
    private readonly HealthComponent health;
    private readonly Promise creationPromise = new();
    private BehaviourTreePool.Element? behaviourTreeElement;
    private bool enable = true;
    private bool isDestroyed;

    /// <param name="aiTag">Names the tree.</param>
    /// <param name="aggressiveValue">Only reaches a tree that is built because the pool has none.</param>
    public AIComponent(
        Entity entity,
        string aiTag,
        float aggressiveValue,
        PromiseWorld promiseWorld,
        EquippedSkillsComponent equippedSkillsComponent,
        SceneObjectComponent sceneObjectComponent,
        BehaviourTreePool behaviourTreePool
    )
    {
        AITag = aiTag;
        this.behaviourTreePool = behaviourTreePool;
        health = entity.GetComponent<HealthComponent>()!;
        AIUtils.LoadAI(aiTag).Then(BuildAgentWhenReady).Catch(error => DLog.LogError(error)).Then(creationPromise.Resolve);

        // The components that are awaited report their own failures.
        void BuildAgentWhenReady(AIAsset? asset) =>
            Promise
                .All(equippedSkillsComponent.GetCreationPromise(), sceneObjectComponent.GetCreationPromise())
                .Then(() => BuildAgent(entity, asset, promiseWorld, aggressiveValue), _ => { });
    }

    public string AITag { get; }

    /// <summary>Null until the tree, the loadout and the body are ready.</summary>
    public AIAgent? Agent { get; private set; }

    /// <summary>Off for a hero that a player controls.</summary>
    public bool manualEnable { get; set; }

    public bool Enable => manualEnable && enable;

    /// <summary>Resolves when the tree's load has ended, even if it failed.</summary>
    public Promise GetCreationPromise() => creationPromise;

    public void SetEnable(bool value) => enable = value;

    public void Update(float dt)
    {
        if (Enable && health.IsAlive)
            Agent?.Update(dt);
    }

    /// <summary>Gives the tree back to the pool.</summary>
    public void Destroy()
    {
        isDestroyed = true;
        Agent?.Hits.Unsubscribe();
        Agent = null;
        if (behaviourTreeElement == null)
            DLog.Log($"AI tag {AITag}: no tree to return to the pool");
        else
            behaviourTreePool.Return(behaviourTreeElement);
        behaviourTreeElement = null;
    }

    private void BuildAgent(Entity entity, AIAsset? asset, PromiseWorld world, float aggressiveValue)
    {
        if (isDestroyed || entity.GetComponent<HealthComponent>() != health)
            return;
        behaviourTreeElement = behaviourTreePool.TryObtain(AITag);
        if (behaviourTreeElement == null)
            DLog.Log($"AI tag {AITag}: the pool has no free tree");
        try
        {
            Agent = new(entity, asset, world, aggressiveValue, behaviourTreeElement?.Tree);
            Agent.Start();
        }
        catch (Exception error)
        {
            Agent = null;
            DLog.LogException(new InvalidOperationException($"AI tag {AITag}", error));
        }
    }
}
