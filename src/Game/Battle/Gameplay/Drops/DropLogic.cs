namespace Vitrail.Battle;

/// <summary>Decides the drops of one kind of item before the fight, and releases each with the death that it was tied to.</summary>
public sealed class DropLogic
{
    private readonly List<(int DeathOrdinal, int RewardId)> orderAndId = [];
    private readonly Action<int> onDrop;
    private int deathCount;

    /// <param name="luck">Multiplies every chance.</param>
    /// <param name="onDrop">Receives the reward id.</param>
    public DropLogic(List<double> chances, List<int> ids, List<int> maxCounts, int monsterCount, float luck, Action<int> onDrop)
    {
        this.onDrop = onDrop;
        foreach (var (chance, id, count) in chances.Zip(ids, maxCounts))
        {
            if (!BattleUtils.RandomHit((float)chance * luck))
                continue;
            for (var i = 0; i < count; i++)
                orderAndId.Add((BattleUtils.RandomRangeInt(1, monsterCount + 1), id));
        }
    }

    public void OnEntityDeath(object? sender, EntityDeathEventArgs death)
    {
        if (!DropRules.CanDrop(death.Entity) || BattleUtils.SpawnSourceOf(death.Entity) != SpawnSource.Dungeon_System)
            return;
        deathCount++;
        foreach (var (ordinal, id) in orderAndId)
            if (ordinal == deathCount)
                onDrop(id);
    }
}
