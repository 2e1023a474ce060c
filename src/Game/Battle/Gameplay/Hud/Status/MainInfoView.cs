/*
 * Fills a hero's panel from his data and then follows his entity in the battle. OnStarted writes
 * name, level and avatar, which need no entity. OnFrame asks TrackEntity until it returns one, and
 * AttachEntity then connects it once to the health, status and resurrection displays. Derived
 * panels change what is shown by overriding Hero, Setup and TrackEntity.
 */
namespace Vitrail.Battle;

/// <summary>The hero's panel: portrait, level, name, health, shield, status effects and the skill that revives him.</summary>
public class MainInfoView : View
{
    [Child]
    protected readonly Label lb_name;

    [Child]
    protected readonly Label lb_level;

    [Child]
    protected readonly AvatarContainer avatarContainer;

    [Child]
    private readonly ProgressBar hpBar;

    [Child]
    private readonly Label lb_percen;

    [Child]
    private readonly SceneObject table_Passive;

    [Child]
    private readonly CharacterStatusBar statusBar;

    [Child]
    private readonly ShieldBarView shieldBarView;

    private TrackHpLogic trackHpLogic;
    private ButtonSkillView? buttonSkillView;
    private Entity? entity;
    /// <summary>
    /// The entity's id at the time of attaching. If the object later carries another id, the shield
    /// bar is no longer updated from it.
    /// </summary>
    private long uniqueId;

    [Inject]
    protected DungeonLogicBehaviour Driver { get; set; }

    [Inject(EntryContextInjectionName.MainCharacterDataEnterDungeon)]
    private MainCharacterData? FightingHero { get; set; }

    [Inject]
    private MainCharacterData MainCharacterData { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private ResurrectSignal ResurrectSignal { get; set; }

    /// <summary>The hero who is shown; in a trial bout it is not the current one.</summary>
    protected virtual MainCharacterData Hero => FightingHero ?? MainCharacterData;

    protected virtual void Setup(MainCharacterData hero)
    {
        lb_level.Text = $"lv{(int)hero.level}";
        lb_name.Text = hero.displayName;
        avatarContainer.UpdateAvatar(hero.groupId);
    }

    /// <summary>The entity to show; null until it exists.</summary>
    protected virtual Entity? TrackEntity() => Driver.EntityToControl;

    protected override void OnStarted()
    {
        base.OnStarted();
        trackHpLogic = new(lb_percen, hpBar);
        // The name is shown letter for letter, so characters in it that look like markup have no
        // effect.
        lb_name.HasMarkup = false;
        Setup(Hero);
        ResurrectSignal.AddListener(DisableSkill);
    }

    protected override void OnDestroyed()
    {
        // Keeps the signal from calling a destroyed view. The null check covers a view whose
        // signal was never injected.
        ResurrectSignal?.RemoveListener(DisableSkill);
        base.OnDestroyed();
    }

    protected override void OnFrame()
    {
        if (entity == null && TrackEntity() is { } found)
            AttachEntity(found);
        // Does nothing until Track has supplied a health component, so it may run before an entity
        // is found.
        trackHpLogic.TrackHp();
        if (entity is { IsActive: true } && entity.UniqueId == uniqueId)
            shieldBarView.UpdateSpBar(entity);
    }

    private void AttachEntity(Entity found)
    {
        (entity, uniqueId) = (found, found.UniqueId);
        trackHpLogic.Track(found);
        statusBar.AttachEntity(found);
        // Without an equipped resurrection skill no button is built and buttonSkillView stays
        // null.
        if (GetResurrectSkill(found) is not var (info, skillId))
            return;

        table_Passive.Active = true;
        var button = TemplateUtils.InstantiateTemplate(table_Passive, AssetPaths.BUTTON_SKILL_VIEW)!;
        // Scales the button to the height of its table: 60 over 120 gives 0.5. The cast keeps
        // whole-number heights from dividing to 0.
        button.Transform.LocalScale = Vector3.One * ((float)table_Passive.Get<Widget>()!.Height / button.Get<Widget>()!.Height);
        // It only shows the state of the skill.
        button.Get<PressArea>()!.Enabled = false;
        buttonSkillView = button.Get<ButtonSkillView>()!;
        buttonSkillView.OnAttachEntity(
            found,
            skillId,
            new ButtonEquipmentSkillVisualInfo(info, Hero, ConfigManager),
            [],
            [],
            showIconCharge: false
        );
    }

    /// <summary>
    /// Finds the skill in steps: the equipment type that carries it, the piece of that type the
    /// hero wears, and the first skill unlocked on that piece. A miss at any step gives null.
    /// </summary>
    private (EquipmentSkillInfo Info, SkillId Id)? GetResurrectSkill(Entity hero)
    {
        if (
            !ConfigManager.GetConfig<EquipmentUniversalConfig>().FindEquipmentTypeHasResurrectSkill(out var type)
            || EquipmentUtils.GetEquippedEquipment(Hero, type) is not { } piece
            || EquipmentUtils.GetEquipmentSkillInfoUnlocked(piece, Hero, ConfigManager) is not [var info, ..]
        )
            return null;

        var category = info.EquipmentType.ToSkillCategory(ConfigManager);
        // The unlocked skill must also be among the entity's equipped actives. It is matched by
        // minor id and category, and the full id of the equipped one is returned for the button.
        var skill = hero.GetComponent<EquippedSkillsComponent>()!
            .EquippedSkills.Actives.Find(active => active.SkillId.MinorId == info.SkillId && active.SkillId.Category == category);
        return skill == null ? null : (info, skill.SkillId);
    }

    /// <summary>Called after the revival. One that was paid for may have left the free one.</summary>
    private void DisableSkill(Action onAttempted)
    {
        // The button stays enabled as long as another resurrection is possible.
        if (!ResurrectCommand.CanResurrect(entity))
            buttonSkillView?.ForceDisable();
    }
}
