namespace Vitrail.Battle;

/// <summary>Lets a request for a castable skill interrupt the wrapped state. The skill state does the casting.</summary>
public sealed class SkillDecorator(State origin, StateContext context) : StateDecorator(origin)
{
    /// <summary>States that a skill replaces when it interrupts them; any other is returned to after the skill.</summary>
    private static readonly string[] ReplacedStates = [StateName.RUN, StateName.DASH, .. StateName.InEveryStyle(StateName.DASH_ATTACK, 1)];

    private static readonly SkillCategory[] InterruptedCategories =
    [
        SkillCategory.Dash,
        SkillCategory.AirDash,
        SkillCategory.DashAttack,
        SkillCategory.AirAttack,
        SkillCategory.NormalAttack,
        SkillCategory.Move,
        SkillCategory.MoveBackward,
        SkillCategory.ChargeAttack,
    ];

    public interface SkillInputListener
    {
        /// <summary>Called just before the state is left for "Skill".</summary>
        void OnSkillInputRecognized();
    }

    public SkillInputListener? Listener { get; init; }
    public bool InterruptsOngoingSkills { get; init; } = true;

    public override void Execute(float dt, StateMachine stateMachine)
    {
        if (context.ReadSkillRequest() is not { } skillId || !context.Character.IsSkillCastable(skillId))
            base.Execute(dt, stateMachine);
        else if (context.InstantSkills.Contains(skillId))
            context.CastRequested(skillId);
        else
            ChangeToSkill(skillId, stateMachine);
    }

    private void ChangeToSkill(SkillId skillId, StateMachine stateMachine)
    {
        var hasInterrupted = InterruptsOngoingSkills && InterruptOngoingSkills();
        Listener?.OnSkillInputRecognized();
        // A combo belongs to the weapon that is being put away.
        var endsCombo = skillId.Category is SkillCategory.Swap or SkillCategory.AirSwap && Name.Contains(StateName.COMBO_ATTACK);
        if (endsCombo || hasInterrupted && ReplacedStates.Contains(Name))
            stateMachine.ReplaceCurrentStateBy(StateName.SKILL);
        else
            stateMachine.ChangeStateWithHistory(StateName.SKILL);
    }

    /// <summary>Returns whether there was anything to interrupt.</summary>
    private bool InterruptOngoingSkills()
    {
        var ongoing = context.Character.OngoingSkills();
        var interrupted = ongoing.FindAll(id => InterruptedCategories.Contains(id.Category));
        if (ongoing.Find(id => id.Category == SkillCategory.Die) is { } die)
            interrupted.Add(die);
        foreach (var id in interrupted)
            if (context.Character.FindOngoingSkill(id) is { } skill)
                context.Character.InterruptSkill(skill);
        return interrupted.Count > 0;
    }
}
