namespace Vitrail.Battle;

/// <summary>Evenly spaced launch angles, handed out in random order, each at most once.</summary>
public sealed class AnglePool(EmitterSkill.LaunchAngle range)
{
    private readonly List<float> pool =
    [
        .. Enumerable.Range(0, Math.Max(0, range.density)).Select(i => range.from + (range.to - range.from) / range.density * i),
    ];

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
