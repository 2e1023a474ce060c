namespace Vitrail.Battle;

/// <summary>The bar and the numbers over a fighter's head.</summary>
public sealed class HUDMediatorComponent(Entity entity, DungeonMode dungeonMode, int maxHealth, int health, CachingComponent cachingComponent, HUDType type)
    : PromiseComponent
{
    public HUDType Type { get; private set; } = type;

    public Promise GetCreationPromise() => cachingComponent.GetCreationPromise();

    public void SetHubType(HUDType type) => Type = type;
}
