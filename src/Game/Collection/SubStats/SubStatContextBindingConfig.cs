/*
 * Wires up sub-stat upgrades: a request runs UpgradeSubStatCmd, whose success signal is a
 * singleton, so the mediator listens to the instance that the command dispatches.
 */
namespace Vitrail.Collection;

public sealed class SubStatContextBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<OnUpgradeSubStatSuccessSignal>();
        commandBinder.Bind<UpgradeSubStatSignal, UpgradeSubStatCmd>();
        mediationBinder.Bind<SubStatsContainer, SubStatsMediator>();
    }
}
