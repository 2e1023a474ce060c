namespace Vitrail.Collection;

/// <summary>A button of the pet panel that acts on the shown pet.</summary>
/// <param name="label">The key of its text.</param>
public abstract class AbsPetButton(string label) : AbsButtonView
{
    [Child]
    private readonly Label lb_button;

    protected PetCollectData Pet { get; private set; }
    protected MainCharacterData Hero { get; private set; }

    protected sealed override EquipmentInfoContext[] Contexts { get; } = [EquipmentInfoContext.Pet];

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    private ShowStatChangeToolTipPopupSignal ShowStatChangeToolTipPopupSignal { get; set; }

    protected abstract bool IsValid(PetCollectData pet, MainCharacterData hero);

    protected sealed override bool IsValid(ICollectData data, MainCharacterData hero) => data is PetCollectData pet && IsValid(pet, hero);

    protected override void OnInit(ICollectData data, MainCharacterData hero) =>
        (Pet, Hero, lb_button.TextKey) = ((PetCollectData)data, hero, label);

    /// <summary>Dispatches the signal for the pet, and shows the hero's power if that has changed.</summary>
    protected void Send(Signal<PetCollectData> signal)
    {
        var before = StatUtils.GetPower(Hero, ConfigManager);
        signal.Dispatch(Pet);
        var after = StatUtils.GetPower(Hero, ConfigManager);
        if (after != before)
            ShowStatChangeToolTipPopupSignal.Dispatch(new(before, after));
    }
}
