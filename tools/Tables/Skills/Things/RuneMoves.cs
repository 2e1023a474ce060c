using static Vitrail.Battle.CastProjectileAction;

namespace Vitrail.Tables;

/// <summary>A rune waits in its spawn skill, whose level is its sub id, until a hero touches it.</summary>
public sealed class RuneMoves() : FoeMoves(100)
{
    private const int Touched = 1;
    private const float BuffSeconds = 12;

    protected override void Declare()
    {
        Shatter("PickUp", "Rune", frame: 0);

        // Nothing else uses the kinds of the first two, so only the next rune replaces them.
        var might = Modifiers.Stat(StatsType.AtkBonus, 0.3, BuffSeconds);
        might.stack = false;
        Offer(1, might.Iconed(StatusIcons.Might).Showing("Passives/Might", 1));
        Offer(2, new MoveSpeed2ModifierConfig { percentage = 0.35f, duration = BuffSeconds }.Showing("Passives/Guard", 1));
        Offer(3, Modifiers.Healing(0.15, shown: 1).Showing("Passives/Mending", 1));
    }

    /// <summary>Invisible, and it deals no damage.</summary>
    private static CastProjectileAction Sensor() => new()
    {
        projectile = new RangerProjectile
        {
            templatePath = MeleeProjectile.TemplatePath,
            hitBox = new CircleShape { relativePositionOfCenter = new(0, 0.6f), radius = 0.6f },
            trajectoryConfig = new StationaryTrajectoryConfig { followCaster = true, direction = new AngleDirectionRepresentation() },
            damageTickerConfig = new NoneDamageTickerConfig(),
            lifetimes = [new ContactLifetime { eventIdAtEndOfLifetime = Touched }],
        },
    };

    private void Offer(int kind, BaseModifierConfig gift) => Add(SkillCategory.Spawn, level: kind).Clip(AnimationName.SPAWN, 14).Lasts(Units.WholeBattle)
        .Class<PowerUpRuneSkill>(new EmitterSkill.Info { emitter = new() { waitTime = 0.5f, count = 1, launchAngle = new() { density = 1 } } })
        .Self(0, OutOfReach())
        .Do(When.Manual(), Sensor())
        .Do(When.Event(Touched), new AddModifierToTargetAction { modifierConfig = gift });
}
