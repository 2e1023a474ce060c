namespace Vitrail.Battle;

/// <summary>Casts one of the spawn skills as soon as the entity is complete, and waits for it.</summary>
public sealed class SpawnState : HeroState
{
    private Skill? skill;

    public SpawnState(StateContext context)
        : base(context, StateName.SPAWN)
    {
        var spawns = context.EquippedSkills.GetSpawns();
        if (spawns.Count == 0)
            throw new InvalidOperationException("Spawn skill is not equipped");
        // The entity's creator reports a failed creation.
        Hero.Entity.GetComponent<EntityCreationPromiseComponent>()!
            .Promise.Then(
                _ =>
                {
                    skill = context.Cast(spawns[BattleUtils.RandomRange(0, spawns.Count)].SkillId);
                },
                _ => { }
            );
    }

    public override void Enter(bool isGoingBack, string previousState) { }

    public override void Execute(float dt, StateMachine stateMachine)
    {
        if (skill is { IsStateBindingFinish: true })
            stateMachine.ReplaceCurrentStateBy(StateName.IDLE);
    }
}
