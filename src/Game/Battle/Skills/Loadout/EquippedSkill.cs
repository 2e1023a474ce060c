namespace Vitrail.Battle;

/// <summary>One entry of a loadout: a skill, its file, and the windows in which state machines chain it.</summary>
public sealed class EquippedSkill(SkillId skillId, SkillFrameConfig skillConfig)
{
    public SkillId SkillId { get; } = skillId;
    public SkillFrameConfig SkillConfig { get; } = skillConfig;
    public IgnoreWindow IgnoreInputWindow { get; } = new(0, 0);
    public InputAcceptWindow InputAcceptWindow { get; private init; } = new(new(0, 0), []);
    public AttackStateWindow AttackStateWindow { get; private init; } = new(0, 0);

    /// <summary>An entry that a combo attack may follow.</summary>
    public static EquippedSkill Windowed(SkillId id, SkillFrameConfig asset) =>
        new(id, asset)
        {
            InputAcceptWindow = AcceptingAttacks(new(asset.AcceptWindowStartTimeInSeconds(), asset.AcceptWindowEndTimeInSeconds())),
            AttackStateWindow = new(asset.AttackStateWindowStartTimeInSeconds(), asset.AttackStateWindowEndTimeInSeconds()),
        };

    /// <summary>A combo step, whose windows follow the attack speed.</summary>
    public static EquippedSkill Combo(SkillId id, SkillFrameConfig asset, Stats attackSpeed) =>
        new(id, asset)
        {
            InputAcceptWindow = AcceptingAttacks(asset.ComboAcceptWindow(attackSpeed)),
            AttackStateWindow = asset.ComboStateWindow(attackSpeed),
        };

    public override string ToString() => SkillId.ToString();

    private static InputAcceptWindow AcceptingAttacks(AcceptWindow window) => new(window, [InputAcceptWindow.Input.ComboAttack]);
}
