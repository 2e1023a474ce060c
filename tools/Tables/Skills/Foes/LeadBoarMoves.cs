namespace Vitrail.Tables;

/// <summary>Dash through its charge or jump it. It skids to a halt with its back to the hero and is slow to turn.</summary>
public sealed class LeadBoarMoves() : FoeMoves(6011)
{
    private const double ChargeDistance = 8;

    protected override void Declare()
    {
        Attack().Clip("Toss", 46).Warn(2).Lunge(20, 0.4).Swing(22, Arc.Up(1.9) with { Y = 0.8 }, Impact.Heavy);

        Skill(1).Power(1.4).Clip("Charge", 88).Armor(0, 54).Warn(2).Sound(2, "Growl1", volume: 0.6).MarkGround(2, 1, ChargeDistance + 1, frames: 27)
            .Effect(15, "DustDash").Effect(24, "DustDash").Sound(28, "Stampede", volume: 0.6)
            .Lunge(29, ChargeDistance, frames: 24).Adjust<DashAction>(dash => dash.uniform = true)
            .Hit(30, new(0.3, 0, 1.3, 1.1), Impact.Heavy.KnockingDown(), frames: 22)
            .Effect(35, "DustLand").Effect(44, "DustLand").Effect(54, "DustLand", x: 0.8);
    }
}
