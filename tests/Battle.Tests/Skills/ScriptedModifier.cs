/*
 * Stands in a character's modifier list for a real modifier and notes when it is attached,
 * replaced, detached or made to yield. The init properties decide beforehand how it answers the
 * character's questions, such as whether it stacks or accepts a place below another modifier.
 * Update lets it age until it is finished; removing it is left to its carrier, which then calls
 * back here.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Game.Tests.Battle.Skills;

/// <summary>A timed modifier that records its callbacks.</summary>
public sealed class ScriptedModifier(IScript battle, ModifierType type) : Modifier
{
    private ModifierAttachType attachType;
    private double age;

    public float Duration { get; init; } = 1;
    public bool IsBuff { get; init; }
    public int SubType { get; init; }
    public bool Stacks { get; init; }

    /// <summary>The carrier's state, if the modifier determines it.</summary>
    public MainModifierState? Place { get; init; }

    /// <summary>Stays away from a stronger state.</summary>
    public bool RefusesSub { get; init; }
    /// <summary>
    /// Runs whether the modifier was replaced or detached.
    /// </summary>
    public Action? Leaving { get; init; }
    public bool IsFinish { get; private set; }
    public string Name => $"{type}";
    public ModifierType Type => type;

    /// <summary>
    /// IsFinish is only ever switched on, so an interrupted modifier stays finished. With Duration
    /// 1 and steps of 0.5, the second update finishes it.
    /// </summary>
    public void Update(float dt) => IsFinish |= (age += dt) >= Duration;

    public void LateUpdate(float dt) { }

    public void Interrupt() => IsFinish = true;

    public void OnReplaceOtherModifiers(Character target, IReadOnlyList<Modifier> others) => attachType = ModifierAttachType.Main;

    public void OnBeReplaced(Character target) => Leave($"-{type}");

    public void OnAttachAsMain(Character target) => battle.Note($"+{type}");

    public void OnDetach(Character target) => Leave($"{type} ends");

    public void OnOtherModifierInterrupt(Modifier other) => battle.Note($"{type} yields");

    public bool ShouldStackingBy(Modifier other) => Stacks;

    public bool TryQueryingState(out MainModifierState state)
    {
        // Ground is only a filler for the out parameter; the false result tells the caller to
        // disregard it.
        state = Place ?? MainModifierState.Ground;
        return Place != null;
    }

    public bool OnAttachAsSub(Character target)
    {
        // Set before the refusal is decided, so a modifier that refuses still reports Sub, but
        // leaves no note.
        attachType = ModifierAttachType.Sub;
        if (!RefusesSub)
            battle.Note($"+{type} below");
        return !RefusesSub;
    }

    public ModifierAttachType ShowAttachType() => attachType;

    public IReadOnlyList<Lifetime> ShowLifetimes() => [];

    public float ShowAge() => (float)age;

    public string ShowIcon() => "";

    public float ShowSuccessRate() => 1;

    public void SetPowerScaleFromEquipmentSkill(float scale) { }

    private void Leave(string note)
    {
        // The note is written first, so whatever Leaving causes appears after it in the log.
        battle.Note(note);
        Leaving?.Invoke();
    }
}
