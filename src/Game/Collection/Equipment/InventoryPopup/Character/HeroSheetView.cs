/*
 * Fills the hero sheet from the injected hero data. Show writes the avatar and the stat labels,
 * then spreads the unlocked skills of the worn pieces over the passive skill cells.
 * PlaySkillEffects finds a slot's cells by the skill info they hold, so it needs an up-to-date
 * Show before it. Nothing here listens for changes, so the owner calls Show again after each one.
 */
namespace Vitrail.Collection;

/// <summary>The hero's name, level and main stats, and the skills of everything worn except the weapons.</summary>
public sealed class HeroSheetView : View
{
    /// <summary>Two for each of the six slots.</summary>
    public const int SkillCount = 12;
    private const float EmptySkillAlpha = 0.35f;

    /// <summary>
    /// The order here is the order on the sheet. Skills are packed without gaps, so with no helmet
    /// worn the chest armour's skills start at the first cell.
    /// </summary>
    private static readonly EquipmentType[] SkillSlots =
    [
        EquipmentType.Helmet,
        EquipmentType.ChestArmor,
        EquipmentType.Pant,
        EquipmentType.Amulet,
        EquipmentType.Ring,
        EquipmentType.Wing,
    ];

    [Child]
    private readonly AvatarContainer heroAvatar;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_level;

    [Child]
    private readonly Label lb_playTime;

    [Child]
    private readonly Label lb_attack;

    [Child]
    private readonly Label lb_def;

    [Child]
    private readonly Label lb_hp;

    [Child]
    private readonly List<SkillView> passiveSkills;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show()
    {
        UpdateStat();
        ShowSkillInfo();
    }

    /// <summary>Lets the skills of a slot sparkle.</summary>
    public void PlaySkillEffects(EquipmentType type)
    {
        // A cell whose info is missing or of another kind gives null in the cast, which equals no
        // slot type, so it is passed over.
        foreach (var view in passiveSkills.Where(view => (view.skillInfo as EquipmentSkillVisualInfo)?.SkillInfo.EquipmentType == type))
            view.Get<OneShotEffect>()!.Play();
    }

    private static string Format(float stat) => Numbers.ToInt(stat).ToNumberQuantityFormat();

    private void UpdateStat()
    {
        heroAvatar.SetAvatarCircle(Hero.groupId);
        lb_name.Text = Hero.displayName;
        lb_level.Text = $"Lv {(int)Hero.level}";
        lb_playTime.Text = TimeUtils.TimeToHoursFormat(Hero.playTime, prefixHour: false);
        lb_attack.Text = Format(StatUtils.GetFinalAtk(Hero, ConfigManager));
        lb_def.Text = Format(StatUtils.GetFinalDef(Hero, ConfigManager));
        lb_hp.Text = Format(StatUtils.GetFinalHp(Hero, ConfigManager));
    }

    private void ShowSkillInfo()
    {
        // OfType drops the null of a slot with nothing worn, so the skill lookup gets only real
        // pieces.
        var skills = SkillSlots
            .Select(type => EquipmentUtils.GetEquippedEquipment(Hero, type))
            .OfType<EquipmentCollectData>()
            .SelectMany(piece => EquipmentUtils.GetEquipmentSkillInfoUnlocked(piece, Hero, ConfigManager))
            .ToList();
        // With three skills, cells 0 to 2 show them at full alpha and the rest are emptied and
        // dimmed. Skills beyond the last cell are not shown.
        foreach (var (index, view) in passiveSkills.Index())
        {
            view.ChangeAlpha(index < skills.Count ? 1 : EmptySkillAlpha);
            if (index < skills.Count)
                view.Show(new EquipmentSkillVisualInfo(skills[index]), isUnlock: true, Hero.CharacterId(), ConfigManager);
            else
                view.ShowEmpty();
        }
    }
}
