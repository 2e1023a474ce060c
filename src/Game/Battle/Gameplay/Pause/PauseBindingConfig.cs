/*
 * Binds the signals that stop and restart the dungeon logic, and the one whose bool locks or
 * releases input and AI, to their commands.
 */
namespace Vitrail.Battle;

public sealed class PauseBindingConfig : AbsDungeonBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<PauseDungeonLogicSignal, PauseDungeonLogicCmd>();
        commandBinder.Bind<UnPauseDungeonLogicSignal, UnPauseDungeonLogicCmd>();
        commandBinder.Bind<DisableInputAndAISignal, DisableInputAndAILogicCmd>();
    }
}
