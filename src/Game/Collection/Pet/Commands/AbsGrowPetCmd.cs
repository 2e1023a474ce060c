namespace Vitrail.Collection;

/// <summary>One step of a pet's growth, which requires a hero level and costs a material.</summary>
public abstract class AbsGrowPetCmd(ResourcesType material, Sfx sfxOnSuccess) : AbsPetCmd
{
    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private OnUpgradePetSuccessSignal OnUpgradePetSuccessSignal { get; set; }

    /// <summary>Null if the table has no such step.</summary>
    protected abstract PetEvolveUpgradeInfo? Step { get; }

    protected abstract void Grow();

    protected sealed override void Process()
    {
        if (Step is not { } step)
            Refuse(LocalizationText.GetString("ERROR"));
        else if (Hero.level < step.Level)
            Refuse(string.Format(LocalizationText.GetString("REQUIRE_HERO_LEVEL"), step.Level));
        else
            CheckAndConsumeResourcesSignal.Dispatch(new(material, step.Source, ConsumeReason.UpgradePet, OnPaid, ShouldShowLocation: true));
    }

    private void OnPaid()
    {
        Grow();
        OnUpgradePetSuccessSignal.Dispatch();
        SoundManager.instance.PlaySfx(sfxOnSuccess);
    }
}
