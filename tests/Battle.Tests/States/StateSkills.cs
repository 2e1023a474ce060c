namespace Vitrail.Game.Tests.Battle.States;

/// <summary>
/// One record for each category of skill. In steps of 1/60 s: an attack or skill takes input from 4 to 20, chains from 12 and
/// releases at 24; a charge attack starts after 18; a dash releases at 16; a jump lands after 36.
/// </summary>
public static class StateSkills
{
    public static void DefineFor(CharacterId character, HeroAndMonsterConfig tables)
    {
        foreach (var skill in tables.ListAllSortedSkillStatsOf(character))
            if (For(skill.SkillId) is { } record)
                SkillLibrary.Define(skill.SkillId, record);
    }

    /// <summary>Null leaves the skill without a record.</summary>
    private static SkillFrameConfig? For(SkillId id) =>
        id.Category switch
        {
            SkillCategory.Spawn => new() { stateExitFrame = 5 },
            SkillCategory.Move or SkillCategory.MoveBackward => new()
            {
                skillClassName = nameof(MoveSkill),
                animationName = AnimationName.MOVE,
                extrasObject = new MoveSkill.MoveInfo { speed = id.Level * 3 },
            },
            SkillCategory.Dash or SkillCategory.AirDash => Dash(),
            SkillCategory.Jump or SkillCategory.SuperJump => Jump(),
            SkillCategory.AirAttack => Attack(nameof(JumpAttackSkill), new JumpAttackSkill.JumpAttackInfo { charge = 1 }),
            SkillCategory.ChargeAttack => Attack(acceptFrom: 9),
            SkillCategory.Swap when id.GroupId is >= 2 and <= 5 => Attack(
                nameof(Character3StanceSwappingSkill),
                new Character3StanceSwappingSkill.Info { stance = id.Level, idle = id.Level == 2 ? AnimationName.STUN : "" }
            ),
            SkillCategory.NormalAttack
            or SkillCategory.DashAttack
            or SkillCategory.Skill
            or SkillCategory.Swap
            or SkillCategory.Resurrect
            or SkillCategory.PassiveRecovery => Attack(),
            _ => null,
        };

    private static SkillFrameConfig Attack(string className = nameof(DefaultSkill), object? extras = null, int acceptFrom = 2) =>
        new()
        {
            skillClassName = className,
            extrasObject = extras,
            lifetimeInSeconds = 0.5f,
            channelingExitFrame = 11,
            stateExitFrame = 12,
            acceptWindowStartFrame = acceptFrom,
            acceptWindowEndFrame = 10,
            attackStateWindowStartFrame = 6,
            attackStateWindowEndFrame = 12,
        };

    private static SkillFrameConfig Dash() =>
        new()
        {
            animationName = AnimationName.DASH,
            lifetimeInSeconds = 0.3f,
            channelingExitFrame = 6,
            stateExitFrame = 8,
            eventCollection = AtOnce(new DashAction { distance = 2, endFrame = 6 }),
        };

    private static SkillFrameConfig Jump() =>
        new()
        {
            skillClassName = nameof(JumpSkill),
            animationName = AnimationName.JUMP,
            eventCollection = AtOnce(
                new JumpAction
                {
                    height = 2,
                    timeToPeak = 0.3f,
                    timeToGround = 0.3f,
                    jumpChargeToConsume = 1,
                }
            ),
        };

    private static List<EventCollection> AtOnce(BaseAction action) => [new() { events = [new() { action = action }] }];
}
