namespace Vitrail.Battle;

/// <summary>The bar and the numbers over a fighter's head.</summary>
public sealed class HUDMediatorComponent : PromiseComponent
{
    private readonly Promise p;

    public HUDMediatorComponent(
        Entity entity,
        DungeonMode dungeonMode,
        int maxHealth,
        int health,
        CachingComponent cachingComponent,
        HUDType type
    )
    {
        Type = type;
        p = cachingComponent.GetCreationPromise();
    }

    public HUDType Type { get; private set; }

    public Promise GetCreationPromise() => p;

    public void SetHubType(HUDType type) => Type = type;

    public bool IsDestroyed { get; private set; }

    /// <summary>Called when the entity leaves the battle.</summary>
    public void Destroy() => IsDestroyed = true;
}
