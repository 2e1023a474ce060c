/*
 * Sets up battles of varied kinds for one hero group, drawing opponents, rooms, bosses and foes
 * from the random source it is given. Enter equips a new hero with two weapons chosen by the
 * battle's number, then starts the battle that the kind asks for. AddFoes is a separate step that
 * needs an entered battle, since it places foes by the hero's position. The lists of foes and
 * weapons are read from the battle's config on construction, so that must be available by then.
 */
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

    /// <summary>A common weapon shows its last skill from this level on.</summary>
    private const int LevelOfAllSkills = 3;
    /// <summary>
    /// Looks 101 to 199 are tried, and those without a visual are left out.
    /// </summary>
    private const int FirstWeapon = 101,
        Weapons = 99;
    /// <summary>
    /// Counts rather than highest indexes: a draw below the count plus 1 gives hero groups 1 to 5
    /// and trial bosses 1 to 9.
    /// </summary>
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

    /// <summary>Also those that are only lent, since they have skills of their own.</summary>
    private readonly int[] weapons =
    [
        .. from look in Enumerable.Range(FirstWeapon, Weapons)
        where battle.Get<ConfigManager>().GetConfig<EquipmentVisualConfig>().IsFoundEquipmentVisualInfo(EquipmentType.Weapon, look)
        select look,
    ];

    /// <summary>
    /// The number should go up by one from battle to battle and must not be negative, as it indexes
    /// the weapons.
    /// </summary>
    public void Enter(BattleKind kind, int number)
    {
        // Creating the hero takes two draws for the weapons' rarities before the kind takes its
        // own, so a change of this order changes which battles a given seed produces.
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
                // The opponent may be of the hero's own group.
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
            // A crowd starts here without foes of its own from this class; they come with AddFoes.
            default:
                battle.Enter(CrowdPlace, hero);
                break;
        }
    }

    public void AddFoes()
    {
        var x = battle.Hero.GetComponent<MovementComponent>()!.Position.X;
        // The upper bound of Next is exclusive, so one to four foes appear, of levels 1 to 8. Each
        // stands at the hero's X or up to 7 beyond it, never before him.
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
        // The second weapon of one battle is the first of the next, and the remainder wraps
        // around. With ten weapons, number 9 equips those at indexes 9 and 0, so ten numbers in a
        // row bring each weapon into both slots.
        hero.pvePresetData.EquipEquipment(AddWeapon(hero, weapons[number % weapons.Length]));
        hero.pvePresetData.EquipSubWeapon(AddWeapon(hero, weapons[(number + 1) % weapons.Length]));
        return hero;
    }

    /// <summary>Its rarity is the level of its skills.</summary>
    private EquipmentCollectData AddWeapon(MainCharacterData hero, int look)
    {
        // The 1 is added because the upper bound is exclusive; without it, Legendary would not be
        // drawn.
        var rarity = (Rarity)random.Next((int)Rarity.Common, (int)Rarity.Legendary + 1);
        var weapon = hero.inventoryData.AddEquipment(new(EquipmentType.Weapon, rarity, look));
        weapon.SetEnhanceLevel(LevelOfAllSkills);
        return weapon;
    }

    /// <summary>The player's own hero stays at home.</summary>
    private void Try(MainCharacterData lent, EnterDungeonFrom from)
    {
        // The bound player and the lent hero are separate objects of the same group, so the
        // weapons added to the lent one's inventory are not added to the player's.
        BattleLauncher.BindPlayer(BattleLauncher.CreateEquippedHero(group));
        new EnterDungeonLogic().Enter(WorldMapUtils.TRY_DUNGEON_ID, lent, from);
        // This path enters through the game's own logic instead of battle.Enter, so it has to step
        // the game itself until the battle runs and is still undecided.
        battle.StepUntil(() => battle.IsRunning && battle.Result == DungeonResult.Undefined);
    }
}
