namespace Vitrail.Battle;

/// <summary>Lets a behaviour tree control a fighter.</summary>
public sealed class AIComponent : PromiseComponent
{
    private bool enable = true;

    /// <param name="aiTag">Names the tree.</param>
    /// <param name="aggressiveValue">0 is patient, 1 attacks whenever it can.</param>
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
        AggressiveValue = aggressiveValue;
    }

    public string AITag { get; }
    public float AggressiveValue { get; }

    /// <summary>Off for a hero that a player controls.</summary>
    public bool manualEnable { get; set; }

    public bool Enable => manualEnable && enable;

    /// <summary>The fighter doesn't wait for its tree.</summary>
    public Promise GetCreationPromise() => Promise.Resolved();

    public void SetEnable(bool value) => enable = value;

    public void Destroy() => enable = false;
}
