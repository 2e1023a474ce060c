using System.Text.Json.Serialization;

namespace Vitrail.Configuration;

/// <summary>One companion.</summary>
public sealed class PetStatInfo
{
    [JsonInclude]
    private int groupId,
        subId,
        mainAttack;

    [JsonInclude]
    private string localizeName,
        ai,
        family,
        localizeDesc;

    /// <summary>The rarity at which the pet unlocks a skill. The key's spelling is that of the tables.</summary>
    [JsonInclude]
    private string rarityUnlockActiveSKill,
        raritylUnlockTraitSkill,
        rarityUnlockBuffSkill;

    /// <summary>The skill's level in the group's table; 0 for none.</summary>
    [JsonInclude]
    private int activeSkillId,
        traitSkillId,
        buffSkillId;

    [JsonInclude]
    private float scaleMultiplier,
        uiScaleMultiplier;

    [JsonInclude]
    private int rotationY;

    [JsonInclude]
    private bool enableRotatePetPopup;

    public int GroupId => groupId;
    public int SubId => subId;
    public string LocalizeName => localizeName;
    public string LocalizeDesc => localizeDesc;

    /// <summary>The tag of the behaviour tree.</summary>
    public string AI => ai;
    public PetCategory Family => family.Parse<PetCategory>();

    /// <summary>The figure's scale beside the hero and when shown as a reward.</summary>
    public float ScaleMultiplier => scaleMultiplier;
    public float UIScaleMultiplier => uiScaleMultiplier;

    /// <summary>Degrees about the vertical axis.</summary>
    public int RotationEulerY => rotationY;
    public bool IsEnableRotateInPetPopup => enableRotatePetPopup;

    public float GetMainStat() => mainAttack;

    public List<PetSkillBaseInfo> GetSkillIds()
    {
        var skills = new List<PetSkillBaseInfo>();
        Add(activeSkillId, "Skill", rarityUnlockActiveSKill.ToRarity(), PetSkillCategory.Active);
        Add(traitSkillId, "Passive", raritylUnlockTraitSkill.ToRarity(), PetSkillCategory.Trait);
        Add(buffSkillId, "Spawn", rarityUnlockBuffSkill.ToRarity(), PetSkillCategory.Buff);
        return skills;

        void Add(int number, string category, Rarity rarity, PetSkillCategory petCategory)
        {
            if (ConvertToSkillId(number, category) is { } id)
                skills.Add(new(id, rarity, petCategory));
        }
    }

    public SkillId? ConvertToSkillId(int number, string category) => number < 1 ? null : new($"{groupId}_{category}1_{number}");
}

/// <summary>A pet's skill and the rarity that unlocks it.</summary>
public sealed record PetSkillBaseInfo(SkillId SkillId, Rarity Rarity, PetSkillCategory PetSkillCategory);

/// <summary>A step of a pet's growth.</summary>
public sealed class PetEvolveUpgradeInfo
{
    [JsonInclude]
    private int source,
        level;

    [JsonInclude]
    private float statScale;

    /// <summary>Nectar for a level, oculi for an evolution.</summary>
    public int Source => source;

    /// <summary>Of the hero.</summary>
    public int Level => level;

    /// <summary>What the pet's attack is multiplied by from then on.</summary>
    public float StatScale => statScale;
}

/// <summary>What a pet's skill has gained at one rarity of the pet.</summary>
public sealed class PetSkillBonusValue
{
    [JsonInclude]
    private int groupId,
        subId,
        skillId,
        level;

    [JsonInclude]
    private double powerScale,
        powerScaleView,
        cooldownView;

    public int GroupId => groupId;
    public int SubId => subId;
    public int SkillId => skillId;
    public int Level => level;

    /// <summary>Added to the skill's power in battle.</summary>
    public double PowerScale => powerScale;

    /// <summary>The whole power, for players to read.</summary>
    public double PowerScaleView => powerScaleView;

    /// <summary>Seconds, for players to read. Only heroes have casting resources; a pet's behaviour tree times its skills.</summary>
    public double CooldownView => cooldownView;
}
