/*
 * Ties each resource signal to the command that runs when it is dispatched, so that code which
 * grants or charges needs to know only the signal. Gains and prices have their own signals for
 * each currency, while AddRewardFromItemInfoSignal starts the command that grants a whole list.
 * CountedReward dispatches several of the add signals bound here, so those rewards reach the hero
 * through these commands.
 */
namespace Vitrail.Player;

/// <summary>Bindings for gains and prices, shared by all scenes.</summary>
public sealed class ResourcesBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<AddRewardFromItemInfoSignal, AddRewardFromItemInfoCmd>();
        commandBinder.Bind<CheckAndConsumeResourcesSignal, CheckAndConsumeResourcesCmd>();
        commandBinder.Bind<AddBloodSignal, AddBloodCmd>();
        commandBinder.Bind<AddSoulSignal, AddSoulCmd>();
        commandBinder.Bind<AddArenaCoinSignal, AddArenaCoinCmd>();
        commandBinder.Bind<AddNectarSignal, AddNectarCmd>();
        commandBinder.Bind<AddAeonOculusSignal, AddAeonOculusCmd>();
        commandBinder.Bind<ConsumeBloodSignal, ConsumeBloodCmd>();
        commandBinder.Bind<ConsumeSoulSignal, ConsumeSoulCmd>();
        commandBinder.Bind<ConsumeArenaCoinSignal, ConsumeArenaCoinCmd>();
        commandBinder.Bind<ConsumeNectarSignal, ConsumeNectarCmd>();
        commandBinder.Bind<ConsumeOculusSignal, ConsumeOculusCmd>();
    }
}
