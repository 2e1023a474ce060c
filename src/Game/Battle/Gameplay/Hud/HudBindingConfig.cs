/*
 * Binds one shared BossIntroState, the boss appearance signal to its music and then its effect
 * command, and the pet signal to its command.
 */
namespace Vitrail.Battle;

public sealed class HudBindingConfig : AbsDungeonBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        injectionBinder.BindSingleton<BossIntroState>();
        commandBinder.Bind<PlayBossAppearEffectSignal, PlayBossBgmCmd>().Then<PlayBossAppearEffectCmd>();
        commandBinder.Bind<OnSummonPetSignal, OnSummonPetCmd>();
    }
}
