/*
 * Describes a skill's icon, atlas and button type to ButtonSkillView, which reads them when a
 * skill is attached. The passive type marks a button that comes and goes with its requirements,
 * and equipment of level 0 leaves the button locked. An equipment skill's icon depends on the
 * hero, while the pet's is fixed.
 */
namespace Vitrail.Battle;

/// <summary>The icons of the heal and pet buttons while they have no skill.</summary>
public static class IconGameplayBtnDefault
{
    public const string healingPotionName = "icon_skillHealing_1";
    public const string aeonName = "icon_summonPet";
}

/// <summary>How a skill looks on its button.</summary>
public abstract class AbsButtonSkillVisualInfo
{
    public abstract string IconName { get; }
    public abstract ButtonSkillType ButtonSkillType { get; }
    public virtual string AtlasName => AtlasNames.ICON_SKILL;
}

public sealed class ButtonEquipmentSkillVisualInfo(EquipmentSkillInfo info, MainCharacterData hero, ConfigManager configManager)
    : AbsButtonSkillVisualInfo
{
    public EquipmentSkillInfo EquipmentSkillInfo => info;

    /// <summary>
    /// Looked up anew at each read, from the hero's character id.
    /// </summary>
    public override string IconName => EquipmentUtils.GetEquipmentSkill(info, hero.CharacterId(), configManager);

    /// <summary>
    /// Any type that is neither Universal nor Passive gets an active button.
    /// </summary>
    public override ButtonSkillType ButtonSkillType =>
        info.EquipmentSkillType switch
        {
            EquipmentSkillType.Universal => ButtonSkillType.EquipmentSkillUniversal,
            EquipmentSkillType.Passive => ButtonSkillType.EquipmentSkillPassive,
            _ => ButtonSkillType.EquipmentSkillActive,
        };
}

public sealed class ButtonPetSkillVisualInfo : AbsButtonSkillVisualInfo
{
    public override string IconName => IconGameplayBtnDefault.aeonName;
    public override ButtonSkillType ButtonSkillType => ButtonSkillType.PetActiveSkill;
}
