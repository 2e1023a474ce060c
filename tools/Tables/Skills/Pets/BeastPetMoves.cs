namespace Vitrail.Tables;

public sealed class BeastPetMoves() : PetMoves(204)
{
    protected override void Declare()
    {
        Attack().PlaceholderPetBlow(2);
        foreach (var kind in Kinds)
        {
            Strike(kind.Sub).PlaceholderPetBlow(2);
            Trait(kind.Sub).Placeholder();
            Gift(kind.Sub).Placeholder();
        }
    }
}
