/*
 * Owns the HUDView over one fighter, forwards health changes to it and gives it back at the end.
 * The constructor waits for CachingComponent's promise, because the view follows the head that is
 * set there; until then updates are dropped. SetHubType creates the view when a type other than
 * None first allows it. Displays come from HUDPool, and Destroy lets go of them.
 */
namespace Vitrail.Battle;

/// <summary>The bar and the numbers over a fighter's head. A world outside a battle scene has none.</summary>
public sealed class HUDMediatorComponent : PromiseComponent
{
    private const int HeightAboveHead = 10;

    private readonly Promise p;
    private readonly Entity entity;
    private readonly CachingComponent caching;
    /// <summary>
    /// Kept from construction, because the view can be initialised only once the body exists.
    /// </summary>
    private readonly float startFraction;
    private SceneObject? pvpIndicator;

    public HUDMediatorComponent(
        Entity entity,
        DungeonMode dungeonMode,
        int maxHealth,
        int health,
        CachingComponent cachingComponent,
        HUDType type
    )
    {
        this.entity = entity;
        caching = cachingComponent;
        startFraction = HealthComponent.CalculatePercent(health, maxHealth);
        Type = type;
        p = caching
            .GetCreationPromise()
            .Then(() =>
            {
                // The body may arrive after the entity has left; a view made then would miss
                // Destroy and stay on screen.
                if (Logic.instance == null || IsDestroyed)
                    return;
                SetHubType(Type);
                if (dungeonMode == DungeonMode.PvpMode && entity.GetComponent<EntityTagComponent>() is { IsMainCharacter: true })
                    pvpIndicator = SpawnAtHead(AssetPaths.PVP_NEW_INDICATOR_TEMPLATE);
            });
    }

    public HUDType Type { get; private set; }

    /// <summary>Null as long as the type is <see cref="HUDType.None"/>.</summary>
    public HUDView? View { get; private set; }

    public bool IsDestroyed { get; private set; }

    public Promise GetCreationPromise() => p;

    public void SetHubType(HUDType type)
    {
        // Stored even when no view can be made yet, so a type set early takes effect when the
        // promise completes.
        Type = type;
        if (View == null && type != HUDType.None && caching.Head != null && Logic.instance != null)
        {
            View = SpawnAtHead(AssetPaths.HUD_PARENT_TEMPLATE).Get<HUDView>()!;
            View.Initialization(entity, startFraction, Service.Get<DungeonDataManager>()?.IsShowDamage ?? true);
        }
        View?.SetHudType(type);
    }

    public void UpdateHpBar(in ChangeHpParameter change)
    {
        // An existing view is kept when the type turns to None, so a null check alone would not
        // silence it.
        if (Type != HUDType.None)
            View?.ChangeHp(change);
    }

    public void NotifyImmune()
    {
        if (Type != HUDType.None)
            View?.NotifyImmune();
    }

    public void RemoveHealthBar() => View?.RemoveHealthBar();

    public void HidePvpIndicator()
    {
        // Recycle ignores null, so this may be called repeatedly and for fighters without an
        // indicator.
        HUDPool.Recycle(pvpIndicator);
        pvpIndicator = null;
    }

    /// <summary>Called when the entity leaves the battle.</summary>
    public void Destroy()
    {
        IsDestroyed = true;
        HidePvpIndicator();
        View.IfAlive()?.Release();
        View = null;
    }

    private SceneObject SpawnAtHead(string path)
    {
        var display = HUDPool.Spawn(path);
        var follower = display.Get<UIFollowTarget>()!;
        // Set on every spawn, since a pooled object may still follow its previous fighter.
        follower.Target = caching.Head;
        follower.Offset = new(0, HeightAboveHead);
        return display;
    }
}
