namespace Vitrail.Battle;

/// <summary>Evenly spaced launch angles, handed out in random order, each at most once.</summary>
public sealed class AnglePool
{
    private readonly List<float> pool = [];

    public AnglePool(EmitterSkill.LaunchAngle range)
    {
        for (var i = 0; i < range.density; i++)
            pool.Add(range.from + (range.to - range.from) / range.density * i);
    }

    public float ObtainAngle()
    {
        if (pool.Count == 0)
            throw new InvalidOperationException("Pool is empty");
        var index = BattleUtils.RandomRange(0, pool.Count);
        var angle = pool[index];
        pool.RemoveAt(index);
        return angle;
    }
}
