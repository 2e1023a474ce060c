namespace Vitrail.Collection;

/// <summary>One step of a piece that costs materials and a price. Nothing is spent unless the hero can pay for both.</summary>
public abstract class AbsCheckAndConsumeMaterialCmd(ConsumeReason reason, Sfx sfxOnSuccess) : AbsPieceCmd
{
    [Inject]
    private ConsumeEquipmentEssenceSignal ConsumeEquipmentEssenceSignal { get; set; }

    [Inject]
    private ConsumeEquipmentFragmentSignal ConsumeEquipmentFragmentSignal { get; set; }

    [Inject]
    private ConsumeEquipmentCatalystSignal ConsumeEquipmentCatalystSignal { get; set; }

    [Inject]
    private CheckAndConsumeResourcesSignal CheckAndConsumeResourcesSignal { get; set; }

    [Inject]
    private ShowEquipmentMaterialLocationPopupSignal ShowEquipmentMaterialLocationPopupSignal { get; set; }

    protected abstract List<MaterialInfo> MaterialInfos { get; }

    protected abstract PriceInfo PriceInfo { get; }

    /// <summary>The term that tells why the piece cannot take the step; null if it can.</summary>
    protected abstract string? FindObstacle();

    protected abstract void AfterCheckResourcesSuccess();

    protected sealed override void Process()
    {
        if (FindObstacle() is { } term)
            Refuse(term);
        else if (MaterialInfos.Find(IsMissing) is { } missing)
            ReportShortage(missing);
        else
            Pay(PriceInfo);
    }

    protected void ReportAchievements(MetricName metric)
    {
        ReportHeroStats();
        AchievementLogic?.UpdateMetric(
            metric,
            1,
            [.. CookiesOf(Piece.equipmentConfigId), new(CookieName.UpgradeNumber, $"{Piece.enhanceLevel}")]
        );
    }

    /// <summary>Adds this step to the hero's counter for the piece's type and rarity, and returns the new count.</summary>
    protected int CountStep(string keyPrefix)
    {
        var key = $"{keyPrefix}{Piece.equipmentConfigId.equipmentType}_{Piece.equipmentConfigId.rarity}";
        var count = Hero.FindByKey(key, out var entry) ? entry.IntValue + 1 : 1;
        Hero.SetKeyValue(new(key, count));
        return count;
    }

    private bool IsMissing(MaterialInfo material) =>
        EquipmentUtils.GetMaterialId(material, Piece, ConfigManager) != null
        && EquipmentUtils.GetMaterialRemain(Piece, material, Hero, ConfigManager) < material.Quantity;

    private void ReportShortage(MaterialInfo material)
    {
        SoundManager.instance.PlaySfx(Sfx.UpgradeEquipmentInsufficientMaterial);
        switch (EquipmentUtils.GetMaterialId(material, Piece, ConfigManager))
        {
            case EquipmentEssenceId id:
                ShowEquipmentMaterialLocationPopupSignal.Dispatch(new(ItemType.EquipmentEssence, (int)id.essenceType));
                break;
            case EquipmentCatalystId id:
                ShowEquipmentMaterialLocationPopupSignal.Dispatch(new(ItemType.EquipmentCatalyst, (int)id.catalystType));
                break;
            default:
                Refuse("NOT_ENOUGH_EQUIPMENT_FRAGMENT");
                break;
        }
    }

    private void Pay(PriceInfo price) =>
        CheckAndConsumeResourcesSignal.Dispatch(
            new CheckAndConsumeResourcesParameter(
                price.ResourcesType,
                price.Price,
                reason,
                OnPaid,
                ShouldShowLocation: true
            ).ListenOnFailure(() => SoundManager.instance.PlaySfx(Sfx.UpgradeEquipmentFailure))
        );

    private void OnPaid()
    {
        MaterialInfos.ForEach(ConsumeResource);
        AfterCheckResourcesSuccess();
        SoundManager.instance.PlaySfx(sfxOnSuccess);
    }

    private void ConsumeResource(MaterialInfo material)
    {
        switch (EquipmentUtils.GetMaterialId(material, Piece, ConfigManager))
        {
            case EquipmentFragmentID id:
                ConsumeEquipmentFragmentSignal.Dispatch(id, material.Quantity, reason);
                break;
            case EquipmentEssenceId id:
                ConsumeEquipmentEssenceSignal.Dispatch(id, material.Quantity, reason);
                break;
            case EquipmentCatalystId id:
                ConsumeEquipmentCatalystSignal.Dispatch(id, material.Quantity, reason);
                break;
        }
    }
}
