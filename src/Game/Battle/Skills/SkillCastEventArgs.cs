/*
 * Carries one skill id, fixed at construction, to the handlers of an event.
 */
namespace Vitrail.Battle;

public sealed class SkillCastEventArgs(SkillId skillId) : EventArgs
{
    public SkillId SkillId { get; } = skillId;
}
