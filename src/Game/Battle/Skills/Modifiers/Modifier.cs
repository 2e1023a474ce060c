namespace Vitrail.Battle;

/// <summary>A running effect on one combatant: a buff, a debuff, or crowd control.</summary>
public interface Modifier
{
    string Name { get; }
    ModifierType Type { get; }

    /// <summary>Distinguishes variants of one type.</summary>
    int SubType { get; }
    bool IsBuff { get; }
    bool IsFinish { get; }

    void Update(float dt);
    void LateUpdate(float dt);

    /// <summary>Called before attaching, even if no modifier was replaced.</summary>
    void OnReplaceOtherModifiers(Skills.Character target, IReadOnlyList<Modifier> others);

    /// <summary>Called when another modifier replaces it. <see cref="OnDetach"/> does not follow.</summary>
    void OnBeReplaced(Skills.Character target);
    void OnAttachAsMain(Skills.Character target);

    /// <summary>Attaches on top of a stronger state. Returns false if the modifier does not apply there.</summary>
    bool OnAttachAsSub(Skills.Character target);
    void OnDetach(Skills.Character target);

    /// <summary>Withdraws the modifier; it finishes in the next step.</summary>
    void Interrupt();

    ModifierAttachType ShowAttachType();
    IReadOnlyList<Lifetime> ShowLifetimes();

    /// <summary>Seconds since the modifier was added.</summary>
    float ShowAge();
    string ShowIcon();
    float ShowSuccessRate();
    void SetPowerScaleFromEquipmentSkill(float scale);

    /// <summary>Whether a newcomer of the same type may run beside this one instead of replacing it.</summary>
    bool ShouldStackingBy(Modifier other) => false;

    /// <summary>Whether the modifier determines its carrier's state itself; otherwise the grounded state is used.</summary>
    bool TryQueryingState(out MainModifierState state)
    {
        state = MainModifierState.Ground;
        return false;
    }

    /// <summary>Stronger control is about to come.</summary>
    void OnOtherModifierInterrupt(Modifier other) { }
    void OnTargetTakingDamage(float damage) { }

    void OnCreateAsBuffFromSkill(Skill parentSkill) { }

    void OnCharacterDeath(Skills.Character deadCharacter) { }

    /// <summary>A skill hurt the carrier.</summary>
    void OnTargetBeHit(Skill sourceSkill, Skills.Character caster) { }

    /// <summary>A skill of the carrier damaged a target.</summary>
    void OnSkillHitTarget(Skill skill, Skills.Character target, int damage) { }

    /// <summary>A modifier of the carrier damaged a target.</summary>
    void OnModifierHitTarget(Modifier modifier, Skills.Character target, int damage) { }
}
