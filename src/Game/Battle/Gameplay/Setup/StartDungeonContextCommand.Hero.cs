/*
 * Spawns the controlled hero and, if there is one, an opponent, then offers the steps that act on
 * the hero in the world. SpawnEntityToControl needs the driver and the spawn config from the map
 * steps. The later steps fetch the hero by uidOfEntityToEvaluate instead of keeping a reference,
 * so they may run only once the spawn has resolved. The storyboard step can halt and hide the
 * battle, while the others cast starting skills and apply equipment bonuses.
 */
namespace Vitrail.Battle;

// The steps that bring in the hero and the arena opponent, and what follows once the battle stands.
public sealed partial class StartDungeonContextCommand
{
    /// <summary>
    /// Throws instead of returning null, so a step run too early fails here with a clear message.
    /// </summary>
    private Entity GetMainCharacter() =>
        world.GetEntityByUniqueId(uidOfEntityToEvaluate) ?? throw new InvalidOperationException("The hero is not in the world");

    private Promise SpawnEntityToControl()
    {
        InjectionBinder.BindValue(MainCharacterData.CharacterId(), DungeonContextInjectionName.CharacterIdUsedToEvaluateDungeonResult);
        var spawner = new HeroSpawner(driver.EntitySpawner, MainCharacterData, uidOfEntityToEvaluate, buffSkills);
        var hero = Spawn(spawner, MainCharacterData, EntityGroup.GROUP_A).Then(CheckCanFight).Then(DrawOverCrowd);
        // The opponent follows only when the hero has passed the check and been sorted; a hero who
        // cannot fight rejects the whole chain.
        return Opponent is { } opponent ? hero.Then(() => SpawnOpponent(opponent)) : hero;
    }

    private Promise SpawnOpponent(MainCharacterData opponent) =>
        Spawn(new PvpEntitySpawner(driver.EntitySpawner, opponent), opponent, EntityGroup.GROUP_B)
            .Then(entity =>
            {
                entity.GetComponent<AIComponent>()!.manualEnable = true;
                entity.GetComponent<HUDMediatorComponent>()!.SetHubType(HUDType.All);
            });

    /// <summary>
    /// Shared by hero and opponent: both get their capped level, the config's heroPosition and the
    /// same facing. Only the spawner, the character data and the group differ.
    /// </summary>
    private Promise<Entity> Spawn(EntitySpawner spawner, MainCharacterData hero, string group)
    {
        var (level, position) = (UserDataUtils.GetLevelWithCap(hero, ConfigManager), dungeonSpawnConfig.configObject.heroPosition);
        return spawner.SpawnEntity(hero.CharacterId(), level, position.X, position.Y, SpawnSource.Hero, Direction.Right, [1], group);
    }

    /// <summary>A battle goes on without a broken skill, but not with a hero who cannot run or attack.</summary>
    private static void CheckCanFight(Entity hero)
    {
        var skills = hero.GetComponent<EquippedSkillsComponent>()!.SkillsToEquip;
        // The "or" belongs to the pattern, so HasFailed applies to both categories. A failed skill
        // of any other category passes.
        if (skills.Find(id => id.Category is SkillCategory.Move or SkillCategory.NormalAttack && SkillLibrary.HasFailed(id)) is { } broken)
            throw new InvalidDataException($"The hero cannot fight without the skill {broken}");
    }

    private void DrawOverCrowd() =>
        GetMainCharacter()
            .GetComponent<EntitySceneObjectComponent>()!
            .SceneObject!.GetInChildren<Figure>(includeInactive: true)!
            .SortOrder = WorldOrder.Hero;

    private void StartStoryboard()
    {
        var hero = GetMainCharacter().GetComponent<EntitySceneObjectComponent>()!.SceneObject!;
        // The first callback suspends the battle and the second resumes it; both act on the hero
        // object fetched above.
        CheckShowStoryboardSignal.Dispatch(new(DungeonId, StatusLoadStoryBoard.Entry, () => ShowBattle(false), () => ShowBattle(true)));

        void ShowBattle(bool isShown)
        {
            // Loop, dungeon timer, controls, pause button and hero switch together, so that
            // neither time nor input runs on behind the storyboard. Controls or a battle view that
            // do not exist are skipped.
            gameLoop.IsSuspended = !isShown;
            driver.GetSystem<DungeonTimerSystem>().SetEnable(isShown);
            UserButtonInputLayout.instance?.Owner.Active = isShown;
            BattleUIView.Instance?.btn_pause.Active = isShown;
            hero.Active = isShown;
        }
    }

    /// <summary>
    /// Casts each equipped buff skill once, marked as coming from the entity's creation and not
    /// from input.
    /// </summary>
    private void StartBuffSkill()
    {
        var hero = GetMainCharacter();
        foreach (var skill in hero.GetComponent<EquippedSkillsComponent>()!.EquippedSkills.GetBuffSkills())
            hero.GetComponent<SkillComponent>()!.Character!.CastSkill(skill.SkillId, SkillCastingSource.FromEntityCreation());
    }

    private void StartAutoCastSkill() =>
        EquipmentSkillUtils.CastSkillIfSkillIsAutoCast(
            GetMainCharacter(),
            AutoCastAction.AutoCastWith.StartDungeon,
            MainCharacterData,
            ConfigManager
        );

    /// <summary>
    /// Reads the node that InitMapVisual looks up, so the map has to be built before this.
    /// </summary>
    private void ApplyBonusStatsByEquipmentInDungeon()
    {
        if (DungeonId.IsAdventureMode())
            RecommendedEquipmentBonus.Apply(node, MainCharacterData, GetMainCharacter());
    }
}
