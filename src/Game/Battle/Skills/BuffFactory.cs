/*
 * Declares how a skill event becomes a modifier, which callers must check for null.
 */
namespace Vitrail.Battle;

public interface BuffFactory
{
    bool Create(BaseEvent skillEvent, Skills.Character caster, Skills.Character target, out Modifier? modifier);
}
