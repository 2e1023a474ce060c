namespace Vitrail.Showroom;

/// <summary>
/// Enters battles without the lobby, in a run that has reached the title. Nothing is saved, and entry stories are skipped.
/// </summary>
public static class BattleLauncher
{
    private const int Stamina = 60;

    private static InjectionBinder Root => GameContext.First.InjectionBinder;

    /// <summary>For tours: "open Battle/4_1_Normal" enters that node of the adventure with a well equipped first hero.</summary>
    public static void RegisterScenes()
    {
        const int nodesOfMap = 20;
        for (var map = 4; map <= 7; map++)
        for (var node = 1; node <= nodesOfMap; node++)
        {
            var id = new DungeonId(map, node, Difficulty.Normal);
            Scenes.Register($"Battle/{id}", () => [new(nameof(BattleLauncher), new EnterOnStart(id))]);
        }
    }

    /// <summary>A new hero with its first equipment, and stamina for some retries.</summary>
    public static MainCharacterData CreateHero(int groupId = 1)
    {
        var hero = UserDataUtils.CreateCharacter(groupId, 1, Root.GetInstance<ConfigManager>());
        hero.StaminaKeyData.AddKey(Stamina);
        return hero;
    }

    /// <summary>A new hero who has a use for every button: three skills, a second weapon, potions and a companion.</summary>
    public static MainCharacterData CreateEquippedHero(int groupId = 1)
    {
        const int levelOfThirdSkill = 3;
        var hero = CreateHero(groupId);
        var weapons = hero
            .inventoryData.GetAllEquipmentCollectDatas()
            .FindAll(piece => piece.equipmentConfigId.equipmentType == EquipmentType.Weapon);
        weapons.ForEach(weapon => weapon.SetEnhanceLevel(levelOfThirdSkill));
        hero.pvePresetData.EquipSubWeapon(weapons[1]);
        hero.pvePresetData.EquipPet(hero.inventoryData.GetAllPetCollectData()[0]);
        hero.potionData.AddPotion(new(PotionType.Health, 1), 3);
        return hero;
    }

    /// <summary>A new first hero with an amulet, which brings a resurrection skill.</summary>
    public static MainCharacterData CreateHeroWithRevival()
    {
        var hero = CreateHero();
        var look = Root.GetInstance<ConfigManager>().GetConfig<EquipmentVisualConfig>().GetAllVisualIdForType(EquipmentType.Amulet)[0];
        hero.pvePresetData.EquipEquipment(hero.inventoryData.AddEquipment(new(EquipmentType.Amulet, Rarity.Legendary, look)));
        return hero;
    }

    /// <summary>Makes a hero the current one of a new player.</summary>
    public static void BindPlayer(MainCharacterData hero) => Root.BindUnsavedPlayer(hero);

    /// <param name="from">By default the screen that players enter such a battle from.</param>
    /// <param name="opponent">For the arena; by default a new hero of the same group.</param>
    public static void Enter(DungeonId id, MainCharacterData hero, EnterDungeonFrom? from = null, MainCharacterData? opponent = null)
    {
        SkipEntryStory(id, hero);
        if (Root.Find<MainCharacterData>() != hero)
            BindPlayer(hero);
        if (id.IsBossMode())
            ChooseBoss(id, hero);

        var origin = from ?? UsualOrigin(id);
        var entry = id.IsPvpMode()
            ? new EnterPvpLogic { player2MainCharacterData = opponent ?? CreateHero(hero.groupId) }
            : new EnterDungeonLogic();
        entry.Enter(id, hero, origin);
    }

    private static void SkipEntryStory(DungeonId id, MainCharacterData hero)
    {
        foreach (var story in Root.GetInstance<ConfigManager>().GetConfig<StoryboardConfig>().GetStoryboards(id))
        {
            if (story.LoadStoryboardType is LoadStoryboardType.Enter_One or LoadStoryboardType.Special)
                hero.storyboardData.AddLogStoryboard(story.LoadStoryboardType, id);
        }
    }

    private static EnterDungeonFrom UsualOrigin(DungeonId id) =>
        id.GetDungeonMode() switch
        {
            DungeonMode.PvpMode => EnterDungeonFrom.Arena,
            DungeonMode.BossMode => EnterDungeonFrom.BossMode,
            DungeonMode.BloodTowerMode => EnterDungeonFrom.BloodTower,
            _ => EnterDungeonFrom.WorldMap,
        };

    /// <summary>The boss that waits in the node, at level 1, unless the caller has chosen that boss already.</summary>
    private static void ChooseBoss(DungeonId id, MainCharacterData hero)
    {
        var boss = Root.GetInstance<ConfigManager>()
            .GetConfig<NewBossModeConfig>()
            .Spawns.First(spawn => spawn.DungeonId.NodeId == id.NodeId);
        if (NewBossModeUtils.LastMonsterId != boss.monsterId)
            NewBossModeUtils.SetLastMonsterInfo(boss.monsterId, level: 1);
        if (NewBossModeStaticDataManager.PickedTrial == 0)
            NewBossModeStaticDataManager.PickedTrial = 1;
        if (hero.newBossModeData.lastLevelEnter == 0)
            (hero.newBossModeData.lastLevelEnter, hero.newBossModeData.lastDifficultyEnter) = (1, id.Difficulty);
    }

    private sealed class EnterOnStart(DungeonId id) : Component
    {
        protected override void OnStarted()
        {
            Enter(id, CreateEquippedHero());
        }
    }
}
