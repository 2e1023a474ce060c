/*
 * Gives a costume tab its icon and writes its weapon style as that many letters: 3 reads "III", 0
 * nothing.
 */
namespace Vitrail.Collection;

public sealed class CostumeTabView : AbsTabView<CostumeTabType>
{
    [Child]
    private readonly Label lbStyle;

    protected override string GetTabName(CostumeTabType type) => CostumeUtils.GetTabName(type);

    protected override void OnInit()
    {
        CostumeUtils.UpdateIconTab(sp_icon!, tabType);
        lbStyle.Text = new('I', CostumeUtils.GetWeaponStyle(tabType));
    }
}
