namespace Vitrail.RandomPlay;

/// <summary>Heroes who have come some way, for whom the features that a new hero lacks are open.</summary>
internal static class AdvancedHeroes
{
    /// <summary>All of Normal and the first three of Hard.</summary>
    private const int LateNodes = 4 * WorldMapUtils.NUM_OF_NODE_IN_MAP + 3;

    private const int MiddleNodes = 30;

    /// <summary>Of the first companion; each further one is a level above.</summary>
    private const int LowestPetLevel = 10;

    private static ConfigManager Tables => GameContext.First.InjectionBinder.GetInstance<ConfigManager>();

    /// <summary>
    /// Brings heroes of this age into play, also after the player has begun another hero or a new game. Returns whether the game must restart
    /// for it.
    /// </summary>
    public static bool Prepare(SaveAge age)
    {
        if (age == SaveAge.New)
            return false;
        var saves = GameSession.Get<SaveAndLoadController>();
        var save = saves.HasUserData() ? saves.LoadUserData() : null;
        if (save?.GetCurrentCharacter() is { } current && IsAdvanced(current, age))
            return false;
        if (save?.mainCharacterDatas.Find(hero => IsAdvanced(hero, age)) is { } advanced)
            save.SetSelectCharacter(advanced.createId);
        else
            save = CreateSave(age);
        saves.SetTarget(save);
        saves.ForceSave();
        return true;
    }

    private static UserData CreateSave(SaveAge age)
    {
        var save = new UserData();
        foreach (var hero in Create(age))
        {
            save.AddNewChar(hero);
            save.SetUnlockCharacter(hero.groupId.ToCharacter());
        }
        return save;
    }

    private static MainCharacterData[] Create(SaveAge age) =>
        age switch
        {
            SaveAge.Middle => [Create(groupId: 1, LowestLevel(age), MiddleNodes)],
            SaveAge.Late => [CreateRich(groupId: 1, level: 40), CreateRich(groupId: 2, LowestLevel(age), hasFullBag: true)],
            _ => [],
        };

    /// <summary>Whether the hero is one of these, and not one whom the player has begun since.</summary>
    public static bool IsAdvanced(MainCharacterData hero, SaveAge age) => hero.level >= LowestLevel(age);

    private static int LowestLevel(SaveAge age) => age == SaveAge.Middle ? 14 : 30;

    private static MainCharacterData Create(int groupId, int level, int nodes)
    {
        var hero = BattleLauncher.CreateEquippedHero(groupId);
        hero.level = level;
        hero.AddSoul(500 * level, AddReason.Developer);
        hero.AddBlood(50_000 * level, AddReason.Developer);
        Lobbies.Win(hero, nodes);
        return hero;
    }

    /// <summary>Owns something for whatever can be merged, taken apart, sold, grown or paid with.</summary>
    private static MainCharacterData CreateRich(int groupId, int level, bool hasFullBag = false)
    {
        var (hero, looks) = (Create(groupId, level, LateNodes), Tables.GetConfig<EquipmentVisualConfig>());
        hero.AddArenaCoin(3000, AddReason.Developer);
        hero.AddNectar(20_000, AddReason.Developer);
        hero.AddOculus(100, AddReason.Developer);
        foreach (var cards in (KeyData[])[hero.vantleTicketData, hero.goldenCardData, hero.wingTokenData])
            cards.AddKey(20);
        var bag = hero.inventoryData;
        foreach (var type in Enum.GetValues<EquipmentType>())
        {
            var look = looks.GetAllVisualIdForType(type)[0];
            for (var rarity = Rarity.Common; rarity <= Rarity.Legendary; rarity++)
            for (var copy = 0; copy < 3; copy++)
                SubStatsUtils.ValidSubStats(bag.AddEquipment(new(type, rarity, look)), hero, Tables);
            bag.GetEquipmentFragmentCollectData(new(type, Rarity.Common, look)).Add(200, AddReason.Developer);
        }
        foreach (var type in Enum.GetValues<EquipmentEssenceType>())
            bag.GetEquipmentEssenceCollectData(new(type, Rarity.Common)).Add(200, AddReason.Developer);
        foreach (var type in Enum.GetValues<EquipmentCatalystType>())
            bag.GetEquipmentCatalystCollectData(new(type, Rarity.Common)).Add(200, AddReason.Developer);
        foreach (var (index, kind) in Tables.GetConfig<PetConfig>().GetAllPets().Index())
            bag.AddPet(new(kind.GroupId, Rarity.Common, kind.SubId)).ForceSetLevel(LowestPetLevel + index);
        while (hasFullBag && !bag.IsFullEquipment())
            bag.AddEquipment(new(EquipmentType.Ring, Rarity.Common, looks.GetAllVisualIdForType(EquipmentType.Ring)[0]));
        return hero;
    }
}
