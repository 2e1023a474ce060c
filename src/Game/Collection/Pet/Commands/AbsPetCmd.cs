namespace Vitrail.Collection;

/// <summary>A command for the pet that its signal carries. It refuses a pet that the hero does not own.</summary>
public abstract class AbsPetCmd : HeroCmd
{
    [Inject]
    protected PetCollectData Pet { get; private set; }

    [Inject]
    private ShowTooltipPopupSignal ShowTooltipPopupSignal { get; set; }

    public sealed override void Execute()
    {
        // Compares objects, because a new pet may have taken over the id of one that is gone.
        var isOwned = Hero.inventoryData.GetPetCollectData(new PetCollectId(Pet.collectId)) == Pet;
        if ((isOwned ? FindObstacle() : "PET_NOT_OWNED") is { } term)
            Refuse(LocalizationText.GetString(term));
        else
            Process();
    }

    /// <summary>The term that tells why the command does not apply to the pet; null if it does.</summary>
    protected abstract string? FindObstacle();

    protected abstract void Process();

    protected void Refuse(string reason) => ShowTooltipPopupSignal.Dispatch(new(reason));
}
