/*
 * Decides which skill each button casts and how it looks. InitSkill sets up a hero: the weapon's
 * skills on the active buttons, the other piece's on the passive ones, then healing and the pet.
 * FindSkills turns a piece of equipment into LentSkill entries, and Bind hands them to the buttons
 * by index. OnSwitchWeapon, UpdateHealButton and UpdateLinkSkill can each rebind their own part
 * later. entityToControl must be set before a piece's skills are looked up, because the lookup
 * reads its loadout.
 */
namespace Vitrail.Battle;

// Which skill is on which button.
public sealed partial class UserButtonInputLayout
{
    private const EquipmentType ACTIVE_SKILL_EQUIPMENT_TYPE = EquipmentType.Weapon;
    private const EquipmentType PASSIVE_SKILL_EQUIPMENT_TYPE = EquipmentType.Pant;
    private const int StyleWithoutWeapon = 2;

    /// <summary>While the first skill offers it, the second takes its button.</summary>
    private static readonly SkillId LinkedSkill = new("3_Skill4_1"),
        FollowUpSkill = new("3_Skill41_1");

    /// <summary>
    /// Entry i belongs to skill button i. The list keeps the weapon's own skills even while the
    /// follow-up occupies a button, so UpdateLinkSkill can still find the place and put the first
    /// skill back.
    /// </summary>
    private List<LentSkill> activeSkills = [];
    private LentSkill? ringSkill;
    /// <summary>
    /// Not set in PvP, where the healing setup stops early, nor when no configured skill matches
    /// the equipped potion.
    /// </summary>
    private LentSkill? potionSkill;
    private PotionConfigId? potionEquipToCombat;

    /// <summary>
    /// Without a weapon the skill list is empty, so Bind locks the active buttons without hiding
    /// them.
    /// </summary>
    public void OnSwitchWeapon(EquipmentCollectData? weapon)
    {
        activeSkills = FindSkills(weapon, isActive: true);
        Bind(buttonSkillViews, activeSkills, isActive: true);
        var style =
            weapon == null
                ? StyleWithoutWeapon
                : EquipmentUtils.GetWeaponStyle(weapon.equipmentConfigId, MainCharacterData.CharacterId(), ConfigManager);
        btn_attack.UpdateIcon(style, MainCharacterData.groupId);
    }

    private void InitSkill(Entity entity)
    {
        OnSwitchWeapon(EquipmentUtils.GetEquippedEquipment(MainCharacterData, ACTIVE_SKILL_EQUIPMENT_TYPE));
        var passives = FindSkills(EquipmentUtils.GetEquippedEquipment(MainCharacterData, PASSIVE_SKILL_EQUIPMENT_TYPE), isActive: false);
        Bind(buttonPassiveSkillViews, passives, isActive: false);
        InitHealingSkill();
        InitPetSkill(entity);
    }

    private List<LentSkill> FindSkills(EquipmentCollectData? piece, bool isActive)
    {
        if (piece == null)
            return [];
        var loadout = entityToControl!.GetComponent<EquippedSkillsComponent>()!;
        // Skills that the loadout lacks are left out and the later ones move up: if the second of
        // three is missing, the third lands on button index 1.
        return
        [
            .. from info in EquipmentUtils.GetEquipmentSkillInfoUnlocked(piece, MainCharacterData, ConfigManager)
            let skill = loadout.FindLentSkill(info, isActive, ConfigManager)
            where skill != null
            select new LentSkill(skill.SkillId, info),
        ];
    }

    private void Bind(List<ButtonSkillView> views, List<LentSkill> skills, bool isActive)
    {
        // Buttons without a skill are locked, and just the passive ones are hidden too; skills
        // beyond the last button are ignored. With 3 active buttons and 2 skills, index 2 is
        // locked.
        for (var i = 0; i < views.Count; i++)
        {
            if (i >= skills.Count)
                views[i].Lock(hide: !isActive);
            else if (isActive)
                AttachActive(views[i], skills[i]);
            else
                views[i]
                    .OnAttachEntity(
                        entityToControl!,
                        skills[i].Id,
                        VisualOf(skills[i]),
                        [],
                        [new SkillCastableRequirementLogic(skills[i].Id, entityToControl!)],
                        showIconCharge: false
                    );
        }
    }

    private void AttachActive(ButtonSkillView view, LentSkill skill) =>
        view.OnAttachEntity(
            entityToControl!,
            skill.Id,
            VisualOf(skill),
            [new AetherLockSkillLogic(skill.Id, entityToControl!)],
            [],
            showIconCharge: true
        );

    private ButtonEquipmentSkillVisualInfo VisualOf(LentSkill skill) => new(skill.Info, MainCharacterData, ConfigManager);

    private void InitHealingSkill()
    {
        // Locked first, so the button already has its resting look when PvP ends the setup or
        // there is nothing to offer.
        btn_heal.LockUseGrayScale(hide: false, IconGameplayBtnDefault.healingPotionName, AtlasNames.ICON_SKILL);
        if (DungeonId.IsPvpMode())
            return;
        ringSkill = FindSkills(EquipmentUtils.GetEquipmentCanHasHealingSkill(MainCharacterData, ConfigManager), isActive: true)
            .FirstOrDefault();
        potionEquipToCombat = MainCharacterData.potionData.GetPotionEquipped(PotionType.Health).Id;
        var potions = ConfigManager.GetConfig<PotionConfig>();
        foreach (var (potion, id) in potions.GetAllSkills(PotionType.Health, MainCharacterData.groupId))
            if (potion.Equals(potionEquipToCombat))
                potionSkill = new(id, new(id.MinorId, id.Level, 0, potions.GetEquipmentTypeBy(potion)));
        UpdateHealButton();
    }

    /// <summary>The ring heals for free, so the button offers a potion only while the ring cannot.</summary>
    private void UpdateHealButton()
    {
        // Missing casting requirements give null, and null > 0 is false, so they count as no
        // potion.
        var hasPotion = potionSkill != null && character!.GetSkillCastingRequirements(potionSkill.Id)?.GetCurrentCharge() > 0;
        var isRingReady = ringSkill != null && character!.GetSkillCastingRequirements(ringSkill.Id) is { IsCastable: true };
        // Without a charged potion the ring is chosen even while it recovers. If there is no ring
        // either, the pattern fails on null and the button keeps what it had. Comparing ids avoids
        // attaching the same skill again.
        if ((hasPotion && !isRingReady ? potionSkill : ringSkill) is { } offered && !offered.Id.Equals(btn_heal.SkillId))
            btn_heal.OnAttachEntity(entityToControl!, offered.Id, VisualOf(offered), [], [], showIconCharge: false);
    }

    /// <summary>A request can be cast long after the press, as the next skill in a chain.</summary>
    private void OnHealingCast(SkillId id)
    {
        // The interval restarts at the cast, not at the press: after a cast at 10.0, OnHealClicked
        // ignores presses until 11.0.
        lastTimeClickHealing = Clock.Time;
        HealingSignal.Dispatch(new(id, id.Equals(potionSkill?.Id) ? potionEquipToCombat : null));
    }

    private void InitPetSkill(Entity entity)
    {
        var skill = entity.GetComponent<EquippedSkillsComponent>()!.EquippedSkills.Find(new($"{MainCharacterData.groupId}_PetSummon1_1"));
        // Needs an equipped pet, its skill in the loadout and a mode other than PvP. In PvP even a
        // hero with a pet therefore falls through to one of the locked looks.
        if (PetUtils.GetPetEquipped(MainCharacterData) != null && skill != null && !DungeonId.IsPvpMode())
            btn_pet.OnAttachEntity(entity, skill.SkillId, new ButtonPetSkillVisualInfo(), [], [], showIconCharge: false);
        else if (FeatureUtils.IsUnlockFeature(FeatureName.Pet, MainCharacterData, ConfigManager))
            btn_pet.LockUseGrayScale(hide: false, IconGameplayBtnDefault.aeonName, AtlasNames.ICON_SKILL);
        else
            btn_pet.Lock(hide: false);
    }

    private void UpdateLinkSkill()
    {
        for (var i = 0; i < Math.Min(activeSkills.Count, buttonSkillViews.Count); i++)
        {
            if (!activeSkills[i].Id.Equals(LinkedSkill))
                continue;
            var isOffered = character!.FindOngoingSkill(LinkedSkill) is Character3Skill4Level1Phase1 { IsTeleportAvailable: true };
            // Attaches only when offer and button disagree. Once the follow-up is offered it
            // replaces the first skill, and further calls change nothing; when the offer ends, the
            // entry in activeSkills returns.
            if (isOffered != FollowUpSkill.Equals(buttonSkillViews[i].SkillId))
                AttachActive(buttonSkillViews[i], isOffered ? new(FollowUpSkill, new(5, 1, 1, EquipmentType.Weapon)) : activeSkills[i]);
        }
    }

    /// <summary>A skill of the hero's loadout, with what its piece of equipment says about it.</summary>
    private sealed record LentSkill(SkillId Id, EquipmentSkillInfo Info);
}
