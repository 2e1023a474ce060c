/*
 * Draws a pet's cell with a mark if it is equipped, and requests the panel through a signal.
 */
namespace Vitrail.Collection;

/// <summary>One pet in the grid. A click opens its panel.</summary>
public sealed class PetInventoryItemView : AbsInventoryItemView
{
    [Child("sp_equipped")]
    private readonly SceneObject spEquipped;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ShowPetInfoPopupSignal ShowPetInfoPopupSignal { get; set; }

    /// <summary>
    /// Does nothing while the cell holds no pet.
    /// </summary>
    public void OpenInfo()
    {
        if (collectData is PetCollectData pet)
            ShowPetInfoPopupSignal.Dispatch(pet);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Get<Button>()!.Clicked += OpenInfo;
    }

    protected override void OnShow(ICollectData data)
    {
        if (data is not PetCollectData pet)
            return;
        cell.ShowPet(pet);
        // Read only when the cell is shown, so a change of equipment needs the list to be shown
        // again.
        spEquipped.Active = PetUtils.IsEquippedPet(Hero, pet);
    }
}
