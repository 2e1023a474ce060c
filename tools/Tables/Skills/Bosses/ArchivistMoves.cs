namespace Vitrail.Tables;

public sealed class ArchivistMoves() : BossMoves(70010)
{
    protected override void Declare()
    {
        Skill(1).Power(1.2).PlaceholderShot();
        Skill(2).Power(1.4).PlaceholderShot();
        Skill(3).Power(2).PlaceholderShot();
    }
}
