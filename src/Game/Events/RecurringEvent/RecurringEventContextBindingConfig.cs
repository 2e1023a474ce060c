namespace Vitrail.Events;

public sealed class RecurringEventContextBindingConfig : AbsBindingConfig
{
    // NotBuilt.Yet(): the command that counts the earnings.
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder) =>
        injectionBinder.BindSingleton<AddRecurringEventResourcesSignal>();
}
