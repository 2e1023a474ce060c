/*
 * Shows one boss at a time and looks for the next when the current one is gone. OnFrame searches
 * while nothing is tracked; Track fills in the name and bar count and hands the entity to
 * trackHpLogic, which then runs each frame while the boss stays valid. In blood tower mode a hit
 * on another living boss also switches the display to it. Both paths rely on IsBoss to recognise
 * one.
 */
namespace Vitrail.Battle;

/// <summary>The name and the layered health bar of the current boss.</summary>
public sealed class MonsterInfoView : View
{
    private static readonly string[] EnemyGroups = [EntityGroup.GROUP_B, EntityGroup.GROUP_C];

    [Child]
    private readonly SceneObject wg;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_percent;

    [Child]
    private readonly Label lb_step;

    [Child]
    private readonly MultiBarView multiBarView;

    [Child]
    private readonly SubHpBarView tweenDrop;

    private BossTrackHpLogic trackHpLogic;
    private Entity? boss;

    // Entity objects are reused; the id tells whether it is still the same boss.
    private long bossUniqueId;

    [Inject]
    private DungeonLogicBehaviour Driver { get; set; }

    [Inject]
    private DungeonId DungeonId { get; set; }

    private bool IsTracking => boss is { IsActive: true } && boss.UniqueId == bossUniqueId && IsBoss(boss);

    protected override void OnStarted()
    {
        base.OnStarted();
        // Created before the subscription, because a hit can lead straight to Track, which needs
        // it.
        trackHpLogic = new(lb_percent, lb_step, multiBarView, tweenDrop);
        if (DungeonId.IsBloodTowerMode())
            Driver.GetSystem<DamageSystem>().EntityBeHitSingleEventHandler += FollowHit;
    }

    protected override void OnFrame()
    {
        if (!IsTracking && FindBoss() is { } found)
            Track(found);
        // Evaluated again, since Track may just have changed the answer.
        wg.Active = IsTracking;
        if (wg.Active)
            trackHpLogic.TrackHp();
    }

    private void FollowHit(object? sender, EntityBeHitEventArgs hit)
    {
        // Further hits on the boss already shown must not set up its bar again.
        if (hit.Target.UniqueId != bossUniqueId && IsBoss(hit.Target))
            Track(hit.Target);
    }

    private bool IsBoss(Entity entity)
    {
        if (entity.GetComponent<HealthComponent>() is not { } health)
            return false;
        // Only the tag counts here, so a boss without health stays on display until its entity
        // turns inactive; the tower branch below asks for a living one.
        if (!DungeonId.IsBloodTowerMode())
            return entity.GetComponent<EntityTagComponent>() is { IsBoss: true };

        var args = entity.GetComponent<CacheTemplateArgsComponent>()!.TemplateArgs;
        return health.IsAlive && args.Contains(TemplateArgsName.IsBloodTowerBoss) && args.GetEntry<bool>(TemplateArgsName.IsBloodTowerBoss);
    }

    private Entity? FindBoss()
    {
        foreach (var group in EnemyGroups)
        {
            foreach (var entity in Driver.World.EntityWorld.GroupManager.GetEntities(group))
            {
                // A boss whose creation is still pending is passed over and found in a later
                // frame.
                if (IsBoss(entity) && PromiseWorld.IsCompleted(entity, EntityType.Creature))
                    return entity;
            }
        }
        return null;
    }

    private void Track(Entity entity)
    {
        (boss, bossUniqueId) = (entity, entity.UniqueId);
        lb_name.Text = Utils.GetCharacterName(entity.GetComponent<SkillComponent>()!.CharacterId);
        multiBarView.Init(entity.GetComponent<StatsComponent>()!.CharacterStats.FindStats(StatsType.HealthBarCount)!.BakedIntValue);
        if (DungeonId.IsBloodTowerMode())
            trackHpLogic.TrackForBloodTower(entity);
        else
            trackHpLogic.Track(entity);
    }
}
