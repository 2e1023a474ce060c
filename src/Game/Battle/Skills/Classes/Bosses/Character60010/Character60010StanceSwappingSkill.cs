using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Changes a boss's stance and idle clip. The cast goes on in the "Skill" state of the new stance.</summary>
public sealed class Character60010StanceSwappingSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public const int OFFENSIVE_STANCE = 0;
    public const int DEFENSIVE_STANCE = 1;
    public const int FREESTYLE_STANCE = 2;

    private readonly Info info = dependencies.Extras<Info>();
    private bool isTargetHit;
    private bool isMissedVfxPlayed;

    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        var machine = (SwappableMonsterStateMachine)Entity.GetComponent<HeroStateMachineComponent>()!.HeroStateMachine!;
        // The machine counts its stances from 1.
        machine.ChangeToStance(info.stance + 1);
        machine.Animation.OverrideIdleAnimation(info.idle);
        machine.EnterSkillStateFor(this);
    }

    public override void OnProjectileHitTargets(
        ProjectileComponent projectile,
        IReadOnlyList<Character> hitTargets,
        IReadOnlyList<float> weights,
        IReadOnlyList<Vector2> impactPositions
    )
    {
        base.OnProjectileHitTargets(projectile, hitTargets, weights, impactPositions);
        isTargetHit = true;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (isTargetHit || isMissedVfxPlayed || Elapsed < Seconds(info.frameToPlayMissVfx))
            return;
        isMissedVfxPlayed = true;
        TriggerIfAny(FindManualEvent<VfxAction>());
    }

    public class Info
    {
        /// <summary>The idle clip of the stance.</summary>
        public string idle = "";

        /// <summary>A value that names no stance keeps the present one.</summary>
        public int stance = OFFENSIVE_STANCE;

        /// <summary>When the manual effect plays if nothing has been hit.</summary>
        public int frameToPlayMissVfx = 9999;
    }
}
