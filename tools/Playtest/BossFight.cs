namespace Vitrail.Playtest;

/// <summary>Measures the part of a battle that begins with its boss.</summary>
internal sealed class BossFight(HeadlessBattle battle)
{
    private readonly DungeonDataManager record = battle.Get<DungeonDataManager>();
    private HealthComponent? boss;
    private int start;
    private float damageBefore;

    public bool HasBegun => boss != null;
    public int Seconds => HasBegun ? record.BattleTime - start : 0;
    public float Damage => HasBegun ? record.GetDamageTaken() - damageBefore : 0;

    /// <summary>The fraction of its health that the boss still has.</summary>
    public float HealthLeft => boss?.Percent ?? 0;

    public void Observe(List<Entity> foes)
    {
        if (HasBegun || foes.Find(foe => foe.GetComponent<EntityTagComponent>()!.IsBoss) is not { } entity)
            return;
        (boss, start, damageBefore) = (entity.GetComponent<HealthComponent>(), record.BattleTime, record.GetDamageTaken());
    }
}
