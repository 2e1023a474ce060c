namespace Vitrail.Tables;

/// <summary>Its window stops blows from the front until it breaks, which stuns it. It turns slowly, so a dash gets behind it.</summary>
public sealed class PaneGuardMoves() : FoeMoves(1102)
{
    private const int Blocks = 5;
    private const int Blocked = 1, Broken = 2;
    private const double ShoveDistance = 2.2;

    protected override void Declare()
    {
        Attack().Clip("Jab", 46).Warn(3).Lunge(18, 0.4).Swing(20, Arc.Thrust(2.2), Impact.Light);

        Skill(1).Power(1.3).Clip("Shove", 58).Warn(2).MarkGround(2, 0.4, ShoveDistance + 1.2, frames: 30)
            .Sound(24, "Dash2").Effect(24, "DustDash").Lunge(24, ShoveDistance, frames: 7).Hit(25, Area.Ahead(1.1), Impact.Heavy.Pushing(2), frames: 6);

        RaiseShield();
    }

    private void RaiseShield()
    {
        var shield = new Character1102Skill2.Info
        {
            blockCount = Blocks, blockDirection = nameof(ProjectileComponent.BlockDirection.Front), eventId = Blocked, eventIdGuardBreak = Broken, shieldName = "shield",
        };
        var wear = new StatsModifierConfig
        {
            statsType = nameof(StatsType.ShieldBlock), statsModifierOperator = nameof(StatsModifierOperator.Addition), statsModifierValue = -1,
            stack = true, duration = Units.Seconds(Units.WholeBattle),
        };
        var (blocked, broken) = (When.Event(Blocked), When.Event(Broken));
        Passive(1).Class<Character1102Skill2>(shield)
            .Hit(0, Area.Around(0.8), Impact.None, damage: 0, frames: Units.WholeBattle).Adjust<CastProjectileAction>(guard => guard.projectile.triggerType = CastProjectileAction.TriggerType.None)
            .Self(blocked, wear).Effect(blocked, "Block", x: 0.5, y: 1).Sound(blocked, "Block1")
            .Effect(broken, "Foes/WindowBurst", x: 0.5, y: 0.9).Sound(broken, "ShatterLarge2").Shake(broken).Self(broken, Reactions.Stun(1.2)(WeightLevel.Super));
    }
}
