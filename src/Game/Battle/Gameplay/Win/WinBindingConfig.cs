/*
 * Ties the signals of a dungeon win to the commands that handle them, so that raising a signal
 * runs its command.
 */
namespace Vitrail.Battle;

public sealed class WinBindingConfig : AbsDungeonBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        commandBinder.Bind<OnAdventureWinSignal, OnAdventureWinCmd>();
        commandBinder.Bind<PlayDungeonWinEffectSignal, PlayDungeonWinEffectCmd>();
        commandBinder.Bind<ShowDungeonWinPopupSignal, ShowDungeonWinPopupCmd>();
    }
}
