/*
 * Waits until the configured frame, then triggers the remembered event a single time for a
 * filtered list of characters. AddEventFrame picks the event beforehand, a later one replacing an
 * earlier one. The list is built at that moment, so characters who arrive afterwards get nothing.
 */
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Applies its last add-modifier event once to every living character of the chosen sides.</summary>
public class AoeBuffSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private BaseEvent? buffEvent;
    private bool isActivated;

    [Flags]
    public enum Targets
    {
        None = 0,
        Self = 1,
        Teammates = 2,
        Enemies = 4,
    }

    public override void AddEventFrame(int phase, BaseEvent skillEvent)
    {
        base.AddEventFrame(phase, skillEvent);
        if (skillEvent.action is AddModifierToTargetAction)
            buffEvent = skillEvent;
    }

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (isActivated || Elapsed < Seconds(info.active))
            return;
        isActivated = true;
        var living = Environment.FindAll(Caster, FindingFilter.ExcludeDead);
        // Targets of 5, Self and Enemies, keeps the caster and other groups but skips teammates.
        TriggerFor(buffEvent, living.FindAll(character => info.targets.HasFlag(SideOf(character))));
    }

    /// <summary>
    /// The caster is tested first, because it would otherwise match its own group and count as a
    /// teammate.
    /// </summary>
    private Targets SideOf(Character character) =>
        character == Caster ? Targets.Self
        : character.Group == Caster.Group ? Targets.Teammates
        : Targets.Enemies;

    public class Info
    {
        /// <summary>The frame of the buff.</summary>
        public int active;
        public Targets targets;
    }
}
