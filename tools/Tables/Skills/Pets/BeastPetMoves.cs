namespace Vitrail.Tables;

/// <summary>Rusk leaps at a distant foe; Oriel's roar stops those ahead.</summary>
public sealed class BeastPetMoves() : PetMoves(204)
{
    private const int Rusk = 1, Oriel = 2;

    public override string Color => "ffb23a";

    protected override void Declare()
    {
        NormalAttack(22).Swing(11, Arc.Up(1.6) with { Y = 0.6 }, Impact.Light);

        Strike(Rusk, 32).Sound(2, "Growl1", volume: 0.4).Effect(8, "DustDash").Approach(8, maxDistance: 5.5, gap: 0.9, frames: 10)
            .Swing(18, Arc.Down(2.1) with { Y = 0.9, Width = 0.5 }, Impact.Heavy.Pushing(0.4)).Slash(17, Arc.Down(1.6) with { Y = 0.9 }).GroundEffect(18, "DustLand");

        // As a change of the stat it is ended neither by a slow nor by a rune.
        var speed = Modifiers.Stat(StatsType.MoveSpeed, 1, GiftSeconds);
        speed.statsModifierOperator = nameof(StatsModifierOperator.Percentage);
        Trait(Rusk, StatsType.DamageReductionScale, "Gold");
        Gift(Rusk, speed, "Gold", GiftSeconds);

        Strike(Oriel, 38).Sound(12, "Growl2").Effect(13, "Companions/Roar", 0.5, 0.7, follows: true).Hit(20, new(-0.2, -0.8, 4, 2), Impact.Heavy.Stunning(1), frames: 8);
        Trait(Oriel, StatsType.BossDamageScale, "Gold");
        Gift(Oriel, StatsType.DamageUpScale, "Red");
    }
}
