/*
 * Decides for each entity with a navigator and a movement component whether its edge arrow is
 * shown or hidden. OnAdded caches the navigator so that OnRemoved can still destroy the arrow's
 * view. FinishSetupDungeon supplies the camera and follows the stage events; Process does nothing
 * before that.
 */
namespace Vitrail.Battle;

/// <summary>Shows an arrow for every living monster outside the camera's view.</summary>
public sealed class DungeonNavigationSystem()
    : EntityProcessingSystemWithTime(Aspect.All(typeof(MonsterNavigatorComponent), typeof(MovementComponent)), subscribeSimTime: true)
{
    /// <summary>A removed entity has lost its components by the time the system is notified.</summary>
    private readonly Dictionary<Entity, MonsterNavigatorComponent> navigators = [];

    /// <summary>Null until the set-up has finished.</summary>
    private Camera? camera;
    private bool isClearStage;

    public void FinishSetupDungeon(DungeonLogicBehaviour driver)
    {
        isClearStage = false;
        driver.ListenOnChangeStage((_, _) => isClearStage = false);
        driver.ListenOnClearStage((_, _) => isClearStage = true);
        camera = driver.camera.Get<Camera>();
    }

    public override void Process(Entity entity, float deltaTime)
    {
        // Caught per entity, so that a failure with one monster does not keep the others from
        // being processed.
        try
        {
            if (camera != null)
                CheckPosition(camera, entity);
        }
        catch (Exception error)
        {
            DLog.LogError($"{error.Message}\n{error.StackTrace}");
        }
    }

    public override void OnAdded(Entity entity) => navigators[entity] = entity.GetComponent<MonsterNavigatorComponent>()!;

    public override void OnRemoved(Entity entity)
    {
        if (navigators.Remove(entity, out var navigator))
            navigator.Remove();
    }

    /// <summary>
    /// A missing component or role counts as no arrow, as does a renderer that is still visible.
    /// </summary>
    private static bool NeedsArrow(Entity monster) =>
        monster.GetComponent<HealthComponent>() is { IsAlive: true }
        && monster.GetComponent<StatsComponent>()?.BasicStatsFromConfig.ShowRole() is not (null or EntityRole.Environment)
        && monster.GetComponent<CachingComponent>()?.GetRenderer() is { IsAlive: true, IsVisible: false };

    private void CheckPosition(Camera camera, Entity monster)
    {
        var navigator = monster.GetComponent<MonsterNavigatorComponent>()!;
        var x = camera.ToViewport(monster.GetComponent<MovementComponent>()!.Position).X;
        // Across the screen x runs from 0 to 1, so -0.3 is passed on as -0.3 and 1.3 as 0.3, the
        // signed distance beyond the edge.
        if (x is < 0 or > 1 && !(isClearStage && navigator.DisableWhenClearStage) && NeedsArrow(monster))
            navigator.Show(x < 0 ? x : x - 1);
        else
            navigator.Hide();
    }
}
