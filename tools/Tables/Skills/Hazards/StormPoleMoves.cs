namespace Vitrail.Tables;

public sealed class StormPoleMoves() : FoeMoves(5007)
{
    protected override void Declare()
    {
        Skill(2).PlaceholderBurst(2.5);
    }
}
