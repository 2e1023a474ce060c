/*
 * Binds the title update signal as a singleton and ties the signals for a new day, settled rewards
 * and the main scene to their commands. CrossContextBindingConfig finds the class by its base
 * type.
 */
namespace Vitrail.Shell;

/// <summary>What the run itself offers in every scene.</summary>
public sealed class EntrySystemBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<UpdateTitleSceneSignal>();
        commandBinder.Bind<OnThroughNewDaySignal, OnThroughNewDayCmd>();
        commandBinder.Bind<ShowSettledRewardsSignal, ShowSettledRewardsCmd>();
        commandBinder.Bind<LoadMainSceneSignal, LoadMainSceneCmd>();
    }
}
