namespace Vitrail.Battle;

/// <summary>A shield whose skill handles and counts the blocks itself.</summary>
public sealed class PlainValueShieldBlock(ProjectileComponent.BlockDirection blockDirection, int blockCount) : ShieldBlock
{
    public ProjectileComponent.BlockDirection ShowBlockDirection() => blockDirection;

    public float ShowPercentDamageBlocked() => 0;

    public int ShowBlockCount() => blockCount;

    public void ReduceBlockCount(int amount) => blockCount -= amount;
}
