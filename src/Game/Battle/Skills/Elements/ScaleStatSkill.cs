/*
 * Registers a bonus for one skill with the caster's equipped skills on construction and removes it
 * on Interrupt. Nothing happens per frame, and only Interrupt sets IsFinished, so the bonus stays
 * until then.
 */
namespace Vitrail.Battle;

/// <summary>Makes another skill of the caster stronger or weaker as long as the own one runs.</summary>
public sealed class ScaleStatSkill : Loopable
{
    private readonly ScaleStatSkillAction action;
    private readonly SkillId skillId;
    private readonly EquippedSkillsComponent equippedSkills;

    public ScaleStatSkill(ScaleStatSkillAction action, Skills.Character caster)
    {
        this.action = action;
        skillId = new(action.skillId);
        equippedSkills = caster.Entity.GetComponent<EquippedSkillsComponent>()!;
        equippedSkills.AddBonusStatAction(skillId, action);
    }

    public bool IsFinished { get; private set; }
    public bool EndsWithSkill => true;

    public void Update(float dt) { }

    public void LateUpdate(float dt) { }

    public void Interrupt()
    {
        // Must name the same id and action that the constructor added.
        equippedSkills.RemoveBonusStatAction(skillId, action);
        IsFinished = true;
    }
}
