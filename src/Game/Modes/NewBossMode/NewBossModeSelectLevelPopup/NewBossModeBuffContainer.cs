/*
 * Fills one icon, title and description with either the season's buff or the bosses' trait. The
 * level popup holds two of these, one for each use, and calls the matching method whenever it is
 * shown.
 */
namespace Vitrail.Modes;

/// <summary>Explains the season's buff or the bosses' trait; hidden while the season has none.</summary>
public sealed class NewBossModeBuffContainer : View
{
    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly Label lb_tittle;

    [Child]
    private readonly Label lb_desc;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void ShowBuff()
    {
        var skill = NewBossModeUtils.GetBuffSkillId(Hero, ConfigManager);
        // Set on both paths, so a container hidden in a season without a buff comes back when
        // there is one.
        Owner.Active = skill != null;
        if (skill is not { } id)
            return;
        var buff = ConfigManager.GetConfig<BuffConfig>().GetBuffBy(Hero.CharacterId(), id);
        BuffUtils.LoadIconBuff(sp_icon, id, ConfigManager);
        (lb_tittle.Text, lb_desc.Text) = (BuffUtils.FinalName(buff).ToUpperInvariant(), BuffUtils.FinalDescription(buff));
    }

    public void ShowDebuff(Trait? seasonTrait)
    {
        // Null hides the whole container; the check below then only unwraps the value.
        Owner.Active = seasonTrait != null;
        if (seasonTrait is not { } trait)
            return;
        // The title is upper-cased by invariant rules, so a device set to Turkish does not turn
        // "i" into a dotted capital.
        NewBossModeUtils.UpdateTraitIcon(sp_icon, trait);
        (lb_tittle.Text, lb_desc.Text) = (NewBossModeUtils.GetTraitTitle(trait).ToUpperInvariant(), NewBossModeUtils.GetTraitDes(trait));
    }
}
