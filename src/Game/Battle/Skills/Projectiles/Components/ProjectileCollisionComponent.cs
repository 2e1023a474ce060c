using static Vitrail.Battle.CastProjectileAction;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>What a projectile touched in its last step, and the pacing that decides which of it is hit.</summary>
public sealed class ProjectileCollisionComponent(
    IReadOnlyList<CastProjectileAction.Lifetime> lifetimes,
    DamageTickerConfig damageTickerConfig
) : IComponent
{
    private readonly DamageTicker damageTicker = InitDamageTicker(lifetimes, damageTickerConfig);
    private Action? maxHitCountReached;

    /// <summary>While false the projectile neither touches, hits nor blocks, but other projectiles still find it.</summary>
    public bool Enable { get; set; } = true;

    /// <summary>The affected characters that it overlaps, before pacing.</summary>
    public List<Character> ContactedEnemyCharacters { get; } = [];
    public List<SceneObject> CollidedObstacles { get; } = [];

    /// <summary>The enemy projectiles that it hit or that hit it, after pacing.</summary>
    public HashSet<ProjectileComponent> CollidedEnemyProjectiles { get; } = [];

    public void Update(float dt) => damageTicker.Update(dt);

    /// <summary>Removes from both lists what is not hit in this step.</summary>
    public void FilterForThisHit(List<Character> characters, List<ProjectileComponent> projectiles) =>
        damageTicker.Tick(characters, projectiles);

    public void OnPostTick()
    {
        if (damageTicker.IsMaxHitCountReached)
            maxHitCountReached?.Invoke();
    }

    public void ListenToMaxHitCountReach(Action? listener) => maxHitCountReached += listener;

    public void SetContactedEnemyCharacters(List<Character> characters)
    {
        ContactedEnemyCharacters.Clear();
        ContactedEnemyCharacters.AddRange(characters);
    }

    public void SetCollidedObstacles(List<SceneObject> obstacles)
    {
        CollidedObstacles.Clear();
        CollidedObstacles.AddRange(obstacles);
    }

    public void SetCollidedEnemyProjectiles(List<ProjectileComponent> projectiles)
    {
        CollidedEnemyProjectiles.Clear();
        foreach (var projectile in projectiles)
            CollidedEnemyProjectiles.Add(projectile);
    }

    private static DamageTicker InitDamageTicker(IReadOnlyList<CastProjectileAction.Lifetime> lifetimes, DamageTickerConfig config)
    {
        var maxHitCount = Math.Max(0, lifetimes.OfType<HitCountLifetime>().FirstOrDefault()?.hitCount ?? int.MaxValue);
        return config.ShowDamageTickerType() switch
        {
            DamageTickerType.None => new NoneDamageTicker(),
            DamageTickerType.CasterInterval => new MasterIntervalDamageTicker(config.intervalInSeconds, maxHitCount),
            DamageTickerType.TargetInterval => new TargetIntervalDamageTicker(config.intervalInSeconds, maxHitCount),
            var type => throw new EntityCreationException($"Cannot create damage ticker logic of type {type}"),
        };
    }
}
