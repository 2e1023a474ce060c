namespace Vitrail.Tables;

public sealed class ChoirMoves() : BossMoves(70020)
{
    protected override void Declare()
    {
        Skill(1).Power(1.2).PlaceholderShot(angle: -25);
        Skill(2).Power(1.4).PlaceholderShot(angle: -25);
        Skill(3).Power(1.8).PlaceholderShot(angle: -25);
    }
}
