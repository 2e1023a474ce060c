namespace Vitrail.Tables;

public sealed class ArcherPetMoves() : PetMoves(202)
{
    protected override void Declare()
    {
        Attack().PlaceholderPetShot();
        foreach (var kind in Kinds)
        {
            Strike(kind.Sub).PlaceholderPetShot();
            Trait(kind.Sub).Placeholder();
            Gift(kind.Sub).Placeholder();
        }
    }
}
