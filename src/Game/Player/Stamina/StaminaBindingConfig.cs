/*
 * Connects the stamina signals to the commands that carry them out, and the key popup to its
 * mediator.
 */
namespace Vitrail.Player;

/// <summary>Bindings for spending and gaining stamina.</summary>
public sealed class StaminaBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder)
    {
        // Bound without a command: the purchase dispatches it and the mediator listens, so both
        // need the same instance.
        injectionBinder.BindSingleton<OnBuyStaminaKeySuccessSignal>();
        commandBinder.Bind<BuyStaminaKeySignal, BuyStaminaKeyCmd>();
        commandBinder.Bind<ConsumeStaminaKeySignal, ConsumeStaminaKeyCmd>();
        commandBinder.Bind<ShowBuyStaminaKeyPopupSignal, ShowBuyStaminaKeyPopupCmd>();
        mediationBinder.Bind<BuyStaminaKeyPopup, BuyStaminaKeyPopupMediator>();
    }
}
