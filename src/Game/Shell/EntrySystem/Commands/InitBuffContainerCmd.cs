/*
 * Creates the combat buff container and shares it through the injection binder.
 */
namespace Vitrail.Shell;

public sealed class InitBuffContainerCmd : Command
{
    public override void Execute() => InjectionBinder.BindShared(new BuffSkillCombatContainer());
}
