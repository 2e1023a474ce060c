using Vitrail.Modes;

namespace Vitrail.RandomPlay;

internal enum BattleKind
{
    /// <summary>A few foes of any kind and level.</summary>
    Crowd,
    HeroTrial,
    Duel,
    CostumeTrial,
    BossTrial,
    Tower,
    BossNode,
}

/// <summary>Enters a battle of any kind with one hero, who changes weapons from battle to battle.</summary>
internal sealed class BattleDraw(HeadlessBattle battle, int group, System.Random random)
{
    private const int MaxFoes = 4,
        MaxFoeLevel = 8;
    private const float FoeDistance = 7;
    private const int Heroes = 5,
        TrialBosses = 9;

    private static readonly DungeonId CrowdPlace = new("4_5_Normal");
    private static readonly DungeonId[] BossNodes = [new("4_10_Normal"), new("4_20_Normal"), new("5_20_Normal"), new("6_20_Normal")];

    private readonly CharacterId[] foes =
    [
        .. from stats in battle.Get<ConfigManager>().GetConfig<MonsterConfig>().constantStat.Values
        where stats.ShowRole() == EntityRole.Mob
        select new CharacterId(stats.groupId, stats.subId),
    ];

    public void Enter(BattleKind kind, int number)
    {
        var hero = CreateHero(number);
        switch (kind)
        {
            case BattleKind.HeroTrial:
                Try(hero, EnterDungeonFrom.CharacterSelectionTry);
                break;
            case BattleKind.CostumeTrial:
                Try(hero, EnterDungeonFrom.CostumeSelectionTry);
                break;
            case BattleKind.Duel:
                battle.Enter(new(99, 1, Difficulty.Normal), hero, opponent: BattleLauncher.CreateEquippedHero(random.Next(Heroes) + 1));
                break;
            case BattleKind.BossTrial:
                battle.Enter(new(100, random.Next(TrialBosses) + 1, Difficulty.Normal), hero);
                break;
            case BattleKind.Tower:
                var room = random.Next(NewBloodTowerUtils.LAST_ROOM_OF_FLOOR) + 1;
                battle.Enter(
                    NewBloodTowerUtils.GenerateDungeonId(1, room, battle.Get<ConfigManager>()),
                    hero,
                    EnterDungeonFrom.BloodTowerSelection
                );
                break;
            case BattleKind.BossNode:
                battle.Enter(BossNodes[random.Next(BossNodes.Length)], hero);
                break;
            default:
                battle.Enter(CrowdPlace, hero);
                break;
        }
    }

    public void AddFoes()
    {
        var x = battle.Hero.GetComponent<MovementComponent>()!.Position.X;
        for (var count = random.Next(1, MaxFoes + 1); count > 0; count--)
            battle
                .Driver.EntitySpawner.SpawnEntity(
                    foes[random.Next(foes.Length)],
                    random.Next(1, MaxFoeLevel + 1),
                    x + random.NextSingle() * FoeDistance,
                    0,
                    SpawnSource.Skill,
                    Direction.Left,
                    [1],
                    EntityGroup.GROUP_B
                )
                .Done();
    }

    private MainCharacterData CreateHero(int number)
    {
        var hero = BattleLauncher.CreateEquippedHero(group);
        var weapons = hero
            .inventoryData.GetAllEquipmentCollectDatas()
            .FindAll(piece => piece.equipmentConfigId.equipmentType == EquipmentType.Weapon);
        hero.pvePresetData.EquipEquipment(weapons[number % weapons.Count]);
        hero.pvePresetData.EquipSubWeapon(weapons[(number + 1) % weapons.Count]);
        return hero;
    }

    /// <summary>The player's own hero stays at home.</summary>
    private void Try(MainCharacterData lent, EnterDungeonFrom from)
    {
        BattleLauncher.BindPlayer(BattleLauncher.CreateEquippedHero(group));
        new EnterDungeonLogic().Enter(WorldMapUtils.TRY_DUNGEON_ID, lent, from);
        battle.StepUntil(() => battle.IsRunning && battle.Result == DungeonResult.Undefined);
    }
}
