/*
 * Binds the developer signals for background colour, creatures and terrain to their commands, so
 * that dispatching a signal runs its command.
 */
namespace Vitrail.Battle;

public sealed class DeveloperToggleBindingConfig : AbsDungeonBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<ChangeBgColorGameplayDevSignal, ChangeBgColorGameplayDevCmd>();
        commandBinder.Bind<ToggleEntityDevSignal, ToggleEntityDevCmd>();
        commandBinder.Bind<ToggleTerrainDevSignal, ToggleTerrainDevCmd>();
    }
}
