/*
 * Fills the panel of one buff: a single look-up of the hero's detail serves both texts, while glow
 * and icon follow from the skill id.
 */
namespace Vitrail.Battle;

/// <summary>A buff with its name and what it does.</summary>
public sealed class SkillBuffView : Component
{
    [Child]
    private readonly Label lbName;

    [Child]
    private readonly Label lbDesc;

    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly SkillBuffVfx buffVfx;

    public void UpdateData(SkillId skillId, ConfigManager configManager, MainCharacterData mainCharacterData)
    {
        var detail = BuffUtils.FindDetail(skillId, configManager, mainCharacterData);
        lbName.Text = BuffUtils.FinalName(detail);
        lbDesc.Text = BuffUtils.FinalDescription(detail);
        // The level is read as a rarity; outside Common to Legendary the glow is switched off.
        buffVfx.ShowVfx((Rarity)skillId.Level);
        BuffUtils.LoadIconBuff(sp_icon, skillId, configManager);
    }
}
