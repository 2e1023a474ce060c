namespace Vitrail.Tables;

public sealed class NeedleMoves() : BossMoves(50020)
{
    protected override void Declare()
    {
        Skill(1).Power(1.5).PlaceholderShot(angle: -25);
        Skill(2).Power(0.6).PlaceholderShot(angle: -25);
        Skill(3).Power(1.4).PlaceholderShot(angle: -25);
    }
}
