namespace Vitrail.Tables;

/// <summary>A rune waits in its spawn skill, whose level is its sub id, until a hero touches it.</summary>
public sealed class RuneMoves() : FoeMoves(100)
{
    private const int WaitingFrames = 600;
    private const float BuffSeconds = 12;

    protected override void Declare()
    {
        Shatter("PickUp", "Rune", frame: 0);
        Offer(1, new StatsModifierConfig { statsType = nameof(StatsType.Atk), statsModifierValue = 0.3f, duration = BuffSeconds });
        Offer(2, new MoveSpeedModifierConfig { percentage = 0.35f, duration = BuffSeconds });
        Offer(3, new HealingModifierConfig { percent = 0.15f, isTotal = true, duration = 1, interval = 0.25f });
    }

    private void Offer(int kind, BaseModifierConfig gift) => Add(SkillCategory.Spawn, level: kind).Clip(AnimationName.SPAWN, 12).Immune(0, WaitingFrames)
        .Shoot(12, new("MeleeProjectile", Speed: 0) { X = 0, Y = 0.6, Radius = 0.6, Frames = WaitingFrames }, Impact.None, damage: 0)
        .Adjust<CastProjectileAction>(touch => touch.plainEventsByOnHitPhases = [new() { plainEvents = [new() { modifierConfig = gift }] }]);
}
