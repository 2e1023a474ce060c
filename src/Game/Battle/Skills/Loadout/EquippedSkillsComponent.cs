namespace Vitrail.Battle;

/// <summary>Chooses the skills that a combatant takes into the battle, and keeps its loadout.</summary>
public sealed class EquippedSkillsComponent : PromiseComponent
{
    private const int LastGroupWithItems = 98;

    private readonly CharacterId characterId;
    private readonly HeroAndMonsterConfig hamc;
    private readonly Promise creationPromise = new();
    private readonly Dictionary<SkillId, int> playStyleBySkillId = [];

    /// <summary>What running skills do to the strength of others.</summary>
    private readonly Dictionary<SkillId, List<ScaleStatSkillAction>> scaleStatsBonus = [];

    /// <param name="isPvpBoss">The combatant is the arena opponent, made from a saved hero.</param>
    /// <param name="mainCharacterData">Null for those who aren't a player's hero or companion.</param>
    /// <param name="spawnSkillLevelPool">The levels of entrance that the combatant may use.</param>
    /// <param name="playStyles">The weapon styles that the combatant fights with.</param>
    /// <param name="buffSkillIds">What was chosen before the battle; other skills of that kind stay out.</param>
    public EquippedSkillsComponent(
        bool isPvpBoss,
        MainCharacterData? mainCharacterData,
        CharacterId characterId,
        ConfigManager configManager,
        int[] spawnSkillLevelPool,
        HashSet<int> playStyles,
        List<(HeroConfig.SkillStats Skill, EquipmentSkillBonusValue Bonus)> skillsStatsFromEquipments,
        Filter filter,
        StatsComponent statsComponent,
        SkillId[] buffSkillIds
    )
    {
        this.characterId = characterId;
        hamc = configManager.GetConfig<HeroAndMonsterConfig>();
        PlayStyles = playStyles;
        SkillsStatsFromEquipments = skillsStatsFromEquipments;
        if (mainCharacterData != null && characterId.GroupId <= LastGroupWithItems)
        {
            AddPotionSkills(mainCharacterData, configManager.GetConfig<PotionConfig>());
            AddSetSkills(mainCharacterData, configManager);
        }
        AddConfiguredSkills(filter, buffSkillIds);

        // A pet has an AI and its hero's data too, but is no arena opponent.
        if (isPvpBoss && mainCharacterData != null && characterId.GroupId <= LastGroupWithItems)
            FilterIgnoreSkillPassiveInPvPMode();
        EquippedSkills = LoadoutBuilder.CreateEquippedSkills(
            characterId,
            SkillsToEquip.Select(id => (id, SkillLibrary.Load(characterId.GroupId, id, GetPlayStyleBySkillId(id)))),
            spawnSkillLevelPool,
            statsComponent.BuffStats.FindStats(StatsType.AtkSpeed)!
        );
        if (EquippedSkills.GetSpawns().Count > 0)
            creationPromise.Resolve();
        else
            creationPromise.Reject(
                new EntityCreationException(
                    $"There isn't any level of Spawn skill matches with level pool of [{string.Join(',', spawnSkillLevelPool)}]"
                )
            );
    }

    /// <summary>Decides whether a skill that belongs to no weapon style is equipped.</summary>
    public interface Filter
    {
        bool Check(HeroConfig.SkillStats skill);
    }

    public sealed class NoneFilter : Filter
    {
        public bool Check(HeroConfig.SkillStats skill) => true;
    }

    public EquippedSkills EquippedSkills { get; }
    public HashSet<int> PlayStyles { get; }
    public List<(HeroConfig.SkillStats Skill, EquipmentSkillBonusValue Bonus)> SkillsStatsFromEquipments { get; }

    /// <summary>In the order in which they go into the loadout.</summary>
    public List<SkillId> SkillsToEquip { get; } = [];

    public Promise GetCreationPromise() => creationPromise;

    /// <summary>-1 for a skill of no style.</summary>
    public int GetPlayStyleBySkillId(SkillId id) => playStyleBySkillId.GetValueOrDefault(id, -1);

    /// <summary>The skill of the loadout that a piece of equipment means; a weapon's must also have the weapon's style.</summary>
    public EquippedSkill? FindLentSkill(EquipmentSkillInfo info, bool isActive, ConfigManager configManager)
    {
        var category = info.EquipmentType.ToSkillCategory(configManager);
        return (isActive ? EquippedSkills.Actives : EquippedSkills.Passives).Find(skill =>
            skill.SkillId.MinorId == info.SkillId
            && skill.SkillId.Category == category
            && (info.EquipmentSkillType != EquipmentSkillType.Active || GetPlayStyleBySkillId(skill.SkillId) == info.WeaponPlayStyle)
        );
    }

    /// <summary>The configured strength of a skill as running skills change it; 0 for an unknown one.</summary>
    public float GetBaseValueOfPowerScale(SkillId id)
    {
        var scale = hamc.FindSkillStats(id, out var skill) ? (float)skill.powerScale : 0;
        if (scaleStatsBonus.TryGetValue(id, out var actions))
            foreach (var action in actions)
                scale = action.ApplyStat(scale);
        return scale;
    }

    public float GetPowerScaleFromEquipments(SkillId id)
    {
        var sum = 0f;
        foreach (var (skill, bonus) in SkillsStatsFromEquipments)
            if (skill.SkillId.Equals(id))
                sum += (float)bonus.DamageScaleBonus;
        return sum;
    }

    public float GetFinalValueOfPowerScale(SkillId id) => GetBaseValueOfPowerScale(id) + GetPowerScaleFromEquipments(id);

    /// <summary>An action counts once, however often it is added.</summary>
    public void AddBonusStatAction(SkillId id, ScaleStatSkillAction action)
    {
        var actions = scaleStatsBonus.GetOrAdd(id);
        if (!actions.Contains(action))
            actions.Add(action);
    }

    public void RemoveBonusStatAction(SkillId id, ScaleStatSkillAction action) => scaleStatsBonus.GetOrAdd(id).Remove(action);

    private void AddPotionSkills(MainCharacterData hero, PotionConfig potions)
    {
        if (hero.potionData.GetPotionEquipped(PotionType.Health).Id is not { } equipped)
            return;
        SkillsToEquip.AddRange(
            potions
                .GetAllSkills(PotionType.Health, characterId.GroupId)
                .Where(potion => potion.Id.Equals(equipped))
                .Select(potion => potion.Skill)
        );
    }

    private void AddSetSkills(MainCharacterData hero, ConfigManager configManager)
    {
        if (hero.groupId == characterId.GroupId)
            SkillsToEquip.AddRange(
                SetEquipmentUtils.GetStatOfMainCharacter(hero, configManager).Select(bonus => bonus.SkillId).OfType<SkillId>()
            );
    }

    private void AddConfiguredSkills(Filter filter, SkillId[] buffSkillIds)
    {
        foreach (var skill in hamc.ListAllSortedSkillStatsOf(characterId))
        {
            if (skill.ShowCategory() == SkillCategory.Buff && !buffSkillIds.Contains(skill.SkillId))
                continue;
            if (skill.playStyle == -1)
            {
                // The resurrection for watching an advert is always equipped.
                if (filter.Check(skill) || skill is { MinorId: 0 } && skill.ShowCategory() == SkillCategory.Resurrect)
                    SkillsToEquip.Add(skill.SkillId);
            }
            else if (PlayStyles.Contains(skill.playStyle))
            {
                SkillsToEquip.Add(skill.SkillId);
                playStyleBySkillId[skill.SkillId] = skill.playStyle;
            }
        }
    }

    private void FilterIgnoreSkillPassiveInPvPMode()
    {
        var level = characterId.GroupId == 5 ? 4 : 1;
        var index = SkillsToEquip.FindIndex(id => id is { Category: SkillCategory.Passive, MinorId: 1 } && id.Level == level);
        if (index < 0)
            return;
        DLog.Log($"FilterIgnoreSkillPassiveInPvPMode:: {SkillsToEquip[index]}");
        SkillsToEquip.RemoveAt(index);
    }
}
