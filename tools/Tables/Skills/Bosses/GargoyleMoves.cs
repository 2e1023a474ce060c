namespace Vitrail.Tables;

public sealed class GargoyleMoves() : BossMoves(60021)
{
    protected override void Declare()
    {
        Skill(1).Power(1.5).PlaceholderShot();
        Skill(2).Power(1.8).PlaceholderShot();
        Skill(3).PlaceholderShot();
        Passive(1).Placeholder();
    }
}
