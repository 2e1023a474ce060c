namespace Vitrail.Collection;

/// <summary>One bonus of a costume or set. Templates get one from <see cref="Make"/>.</summary>
public sealed class CostumeStatView : Component
{
    private static readonly Color CompleteSet = Color.Parse("f8d97b"),
        IncompleteSet = Color.Parse("6f6f6f");

    [Child]
    private readonly Label lbType;

    [Child]
    private readonly Label lbStatName;

    [Child]
    private readonly Label lbValue;

    public static SceneObject Make(string name) =>
        Kit.Strip(
                name,
                Kit.Column(Kit.Text("lbType", TextLook.Small).Align(Pivot.Left), Kit.Text("lbStatName").Align(Pivot.Left)).Gap(0).Grow(),
                Kit.Text("lbValue", TextLook.Growth)
            )
            .Padding(12, 4)
            .With(new CostumeStatView());

    /// <param name="product">Null hides the line.</param>
    /// <param name="owner">What the bonus belongs to; weapons and <see cref="CostumeTabType.All"/> get no caption.</param>
    public void Set(CostumeProductInfo? product, CostumeTabType owner = CostumeTabType.All)
    {
        Owner.Active = product != null;
        if (product == null)
            return;
        EquipmentUtils.ShowLbStatType(lbStatName, product.StatType);
        lbValue.Text = $"+{EquipmentUtils.ShowLbStatValue(product.StatValue, product.StatType)}";
        lbType.Text = owner switch
        {
            CostumeTabType.Set => LocalizationText.GetString("SET_BONUS"),
            CostumeTabType.Helmet or CostumeTabType.Armor => CostumeUtils.GetTabName(owner),
            _ => "",
        };
    }

    /// <summary>The bonus of a whole set, if it has one: grey until the hero owns all its pieces.</summary>
    public void SetBonusOf(PackCostumeInfo pack, MainCharacterData hero, ConfigManager configManager)
    {
        Set(CostumeUtils.GetSetBonus(pack, configManager), CostumeTabType.Set);
        var isComplete = CostumeUtils.CountOwned(pack, hero, configManager) == pack.Ids.Count;
        lbStatName.Color = lbValue.Color = isComplete ? CompleteSet : IncompleteSet;
    }
}
