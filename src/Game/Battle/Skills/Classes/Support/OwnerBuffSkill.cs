/*
 * Waits for the configured frame of the cast and only then looks up the owner, so an owner who is
 * missing or dead at that moment gets nothing.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>A pet's skill that puts the modifier of its manual event on the pet's owner, scaled by the skill's power.</summary>
public class OwnerBuffSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    public override void OnCast(Character caster)
    {
        base.OnCast(caster);
        AddLoopable(new DelayedCall(Seconds(Context.Extras<Info>().activeFrame), BuffOwner));
    }

    private void BuffOwner()
    {
        if (
            Entity.GetComponent<PetOwnerComponent>()?.Owner is not { } owner
            || owner.GetComponent<HealthComponent>() is not { IsAlive: true }
        )
            return;
        if (FindManualEvent<AddModifierToTargetAction>()?.action is not AddModifierToTargetAction action)
            return;
        // An owner with health must also have a SkillComponent with a character, otherwise this
        // throws.
        var target = owner.GetComponent<SkillComponent>()!.Character!;
        if (CreateModifier(action.modifierConfig, target, damageScale: 0) is not { } modifier)
            return;
        // Scaled before it is attached, so the target receives it with its final power.
        ApplyPowerScale(modifier);
        target.AddModifier(modifier);
    }

    public class Info
    {
        /// <summary>
        /// Counted at 30 frames per second: 15 means 0.5 seconds after the cast.
        /// </summary>
        public int activeFrame;
    }
}
