namespace Vitrail.Tables;

public sealed class WarriorPetMoves() : PetMoves(201)
{
    protected override void Declare()
    {
        Attack().PlaceholderPetBlow(1.8);
        foreach (var kind in Kinds)
        {
            Strike(kind.Sub).PlaceholderPetBlow(1.8);
            Trait(kind.Sub).Placeholder();
            Gift(kind.Sub).Placeholder();
        }
    }
}
