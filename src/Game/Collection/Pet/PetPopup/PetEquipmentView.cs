namespace Vitrail.Collection;

/// <summary>Makes a <c>Kit.Equipment</c> a slot for a pet's gear, which is announced as coming.</summary>
public sealed class PetEquipmentView : View
{
    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public void ShowLock() => Get<ItemCell>()!.IsLocked = true;

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += () => ShowTooltipPopupSignal.Dispatch(new(LocalizationText.COMING_SOON));
    }
}
