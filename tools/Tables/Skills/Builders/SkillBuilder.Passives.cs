namespace Vitrail.Tables;

public sealed partial class SkillBuilder
{
    private const int BlockedEvent = 1, BrokenEvent = 2;

    public static readonly When ShieldBroken = When.Event(BrokenEvent);

    /// <summary>Switches a running passive of the caster, for the classes that work only while they are on.</summary>
    public SkillBuilder Switch(When when, SkillBuilder passive, bool isOn) => Do(when, new PassiveSkillOnOffAction { id = passive.Id.StringValue, state = isOn });

    /// <summary>Stops blows from the front. Each wears it, and the last bursts the figure's surface "shield" and raises <see cref="ShieldBroken"/>.</summary>
    /// <param name="centre">Where its effects play.</param>
    public SkillBuilder Shield<TSkill>(When when, int blocks, double reach, int frames, Vector2 centre) where TSkill : Character1102Skill2
    {
        var blocked = When.Event(BlockedEvent);
        var shield = new Character1102Skill2.Info
        {
            blockCount = blocks, blockDirection = nameof(ProjectileComponent.BlockDirection.Front), eventId = BlockedEvent, eventIdGuardBreak = BrokenEvent, shieldName = "shield",
        };
        var wear = Modifiers.Stat(StatsType.ShieldBlock, -1, Modifiers.WholeBattle);
        wear.stack = true;
        return Class<TSkill>(shield)
            .Hit(when, Area.Around(reach, height: 2 * centre.Y), Impact.None, damage: 0, frames).Adjust<CastProjectileAction>(guard => guard.projectile.triggerType = CastProjectileAction.TriggerType.None)
            .Self(blocked, wear).Effect(blocked, "Block", centre.X, centre.Y).Sound(blocked, "Block1")
            .Effect(ShieldBroken, "Foes/WindowBurst", centre.X, centre.Y).Sound(ShieldBroken, "ShatterLarge2").Shake(ShieldBroken);
    }
}
