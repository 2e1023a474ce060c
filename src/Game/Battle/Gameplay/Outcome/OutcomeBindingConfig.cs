/*
 * Ties each outcome signal to the command that it runs; an adventure loss passes through
 * OnLoseCommand, OnAdventureLoseCmd and PlayDungeonLoseEffectCmd in turn, so its popup depends on
 * all three bindings.
 */
namespace Vitrail.Battle;

public sealed class OutcomeBindingConfig : AbsDungeonBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<OnWinSignal, OnWinCommand>();
        commandBinder.Bind<OnLoseSignal, OnLoseCommand>();
        commandBinder.Bind<OnAdventureLoseSignal, OnAdventureLoseCmd>();
        commandBinder.Bind<PlayDungeonLoseEffectSignal, PlayDungeonLoseEffectCmd>();
        commandBinder.Bind<ResurrectSignal, ResurrectCommand>();
        commandBinder.Bind<OnDropItemSignal, OnDropItemCommand>();
    }
}
