/*
 * Registers which mediator serves the battle UI view and which serves the button layout; it binds
 * no injections or commands.
 */
namespace Vitrail.Battle;

public sealed class ControlsBindingConfig : AbsDungeonBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        mediationBinder.Bind<BattleUIView, BattleUIMediator>();
        mediationBinder.Bind<UserButtonInputLayout, UserButtonInputLayoutMediator>();
    }
}
