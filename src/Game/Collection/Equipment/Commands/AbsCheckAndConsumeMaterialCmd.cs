/*
 * Runs a paid step on a piece in a fixed order: look for an obstacle, check the materials, take
 * the price, take the materials, then let the subclass apply the step. The price is taken through
 * CheckAndConsumeResourcesSignal, and the rest happens in its success callback OnPaid, so a price
 * that cannot be paid leaves the materials untouched. Subclasses supply the costs, the obstacle
 * and the effect, and may use the helpers for achievements and counters.
 */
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

    /// <param name="spent">The materials that were taken. Any Shards of the group will do, so their rarities may differ from the required ones.</param>
    protected abstract void AfterCheckResourcesSuccess(List<MaterialInfo> spent);

    protected sealed override void Process()
    {
        // The first problem found is the only one reported: an obstacle hides a shortage, and of
        // several missing materials the first in the list is named.
        if (FindObstacle() is { } term)
            Refuse(term);
        else if (MaterialInfos.Find(IsMissing) is { } missing)
            ReportShortage(missing);
        else
            Pay(PriceInfo);
    }

    /// <summary>
    /// The cookies carry enhanceLevel as it is at the call, so a subclass that means the new level
    /// has to raise it first.
    /// </summary>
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
        // Nothing separates the prefix from the type, so a prefix has to bring its own separator.
        var key = $"{keyPrefix}{Piece.equipmentConfigId.equipmentType}_{Piece.equipmentConfigId.rarity}";
        // A stored count of 4 becomes 5; without an entry the count starts at 1.
        var count = Hero.FindByKey(key, out var entry) ? entry.IntValue + 1 : 1;
        Hero.SetKeyValue(new(key, count));
        return count;
    }

    /// <summary>
    /// A material without an id for this piece does not count as missing and so does not block the
    /// step.
    /// </summary>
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
        }
    }

    /// <summary>
    /// Returns no result: success continues in OnPaid, while failure plays a sound and leaves the
    /// piece unchanged.
    /// </summary>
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
        // ToList is needed because SelectMany is lazy. Without it the fragments would be chosen
        // only when the subclass reads the list, after the stacks have already been reduced.
        var (required, spent) = (MaterialInfos, MaterialInfos.SelectMany(FindSpent).ToList());
        // Comes before AfterCheckResourcesSuccess because the material ids are looked up from
        // Piece, which the subclass may change there.
        required.ForEach(ConsumeResource);
        AfterCheckResourcesSuccess(spent);
        SoundManager.instance.PlaySfx(sfxOnSuccess);
    }

    /// <summary>
    /// Fragments may come from several stacks, so one requirement can become several entries: 5
    /// required, taken as 3 and 2 from two stacks, gives two entries with the rarities of those
    /// stacks. Other materials are returned as they are.
    /// </summary>
    private IEnumerable<MaterialInfo> FindSpent(MaterialInfo material) =>
        EquipmentUtils.GetMaterialId(material, Piece, ConfigManager) is EquipmentFragmentID id
            ? Hero
                .inventoryData.ChooseEquipmentFragments(id, material.Quantity)
                .Select(part => new MaterialInfo(material.Type, part.Stack.fragmentId.rarity, part.Quantity))
            : [material];

    /// <summary>
    /// The runtime type of the id selects the signal. An id of any other type, or null, consumes
    /// nothing.
    /// </summary>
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
