namespace Vitrail.Player;

/// <summary>Turns experience into levels, for anything that has them. What is left over counts for the next level.</summary>
public abstract class AbsAddExpLogic
{
    private static readonly Color Green = Color.Parse("00ff00");

    /// <summary>The whole part is the level, the fraction the way to the next.</summary>
    protected abstract float RealLevel { get; }

    public virtual int CurLevel() => Numbers.ToInt(RealLevel);

    /// <param name="share">Of a level; at most 1.</param>
    protected abstract void AddLevel(float share);

    protected abstract int FindMaxLevel(out bool found);

    /// <summary>What it takes to leave a level.</summary>
    protected abstract int FindExpRequire(int level, out bool found);

    public void AddExp(int experience)
    {
        var level = CurLevel();
        var last = FindMaxLevel(out var hasLevels);
        while (hasLevels && experience > 0 && level < last)
        {
            var need = FindExpRequire(level, out var found);
            if (!found)
                return;
            DLog.Log($"EXP: {experience}", Green);
            var remaining = 1 - RealLevel % 1;
            var step = experience < MathF.Ceiling(remaining * need) ? MathF.Min(1, (float)experience / need) : remaining;
            AddLevel(step);
            level = CurLevel();
            experience -= Numbers.ToInt(MathF.Ceiling(step * need));
        }
    }
}
