namespace Vitrail.Battle.AI.Authoring;

/// <summary>The skill in a slot, 1 to 4, of the weapon that a hero has in hand.</summary>
public sealed record WeaponSlot(int Slot, float Range, float Cooldown) : Attack(Range, Cooldown)
{
    public override IEnumerable<AINode> Conditions(Archetype owner) => [.. base.Conditions(owner), new CanCastSkill { skillSlot = Slot }];

    public override AINode Perform(Archetype owner) => new CastSkill { skillSlot = Slot, multiWeapon = true };
}
