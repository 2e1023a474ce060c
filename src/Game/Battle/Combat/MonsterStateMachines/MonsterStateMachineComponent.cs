/*
 * Supplies what differs for non-player fighters: no air dash charges, a starting combo style and
 * the machine type. The group id selects the machine with stances or the plain one.
 */
namespace Vitrail.Battle;

/// <summary>Builds the machine of a monster, boss or pet.</summary>
public sealed class MonsterStateMachineComponent(
    UserInput userInput,
    AnimationComponent animationComponent,
    MovementComponent movementComponent,
    SkillComponent skillComponent,
    EquippedSkillsComponent equippedSkillsComponent,
    HealthComponent healthComponent,
    ConfigManager configManager
)
    : HeroStateMachineComponent(
        userInput,
        animationComponent,
        movementComponent,
        skillComponent,
        equippedSkillsComponent,
        healthComponent,
        configManager
    )
{
    private static readonly int[] GroupsWithStances = [60010, 1111];

    protected override int MaxAirDashCharge => 0;

    /// <summary>
    /// The style is the level of the first combo's skill, so a combo skill of level 3 starts in
    /// style 3; without a combo it is 1.
    /// </summary>
    protected override int StartingComboStyle(EquippedSkillsComponent skills) =>
        skills.EquippedSkills.IsComboEquipped(1) ? skills.EquippedSkills.GetCombo(1).SkillId.Level : 1;

    protected override HeroStateMachine CreateHeroStateMachine(StateContext context) =>
        GroupsWithStances.Contains(context.Hero.GroupId) ? new SwappableMonsterStateMachine(context) : new MonsterStateMachine(context);
}
