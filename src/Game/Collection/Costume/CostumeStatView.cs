namespace Vitrail.Collection;

/// <summary>One bonus of a costume or set. Templates get one from <see cref="Make"/>.</summary>
public sealed class CostumeStatView : Component
{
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

    public void SetColor(Color color) => lbStatName.Color = lbValue.Color = color;
}
