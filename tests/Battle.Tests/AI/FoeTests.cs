using Vitrail.Configuration;
using Vitrail.Showroom;

namespace Vitrail.Game.Tests.Trees;

/// <summary>The shipped foes in the real battle scene, against a hero who tries to trick them.</summary>
public sealed class FoeTests : BattleSceneRun
{
    private const int FramesPerSecond = 60;
    private const string Brazier = "4009_1";

    public FoeTests() => PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);

    private Vector3 start;

    private MovementComponent HeroBody => Battle.Hero.GetComponent<MovementComponent>()!;

    [Fact]
    public void A_boss_whose_back_is_struck_turns_round()
    {
        const int rounds = 5;
        const float meanSeconds = 1.3f;
        EnterEmptyPlace();
        foreach (var id in FoesWhere(row => row.ShowRole() == EntityRole.Boss && !row.immovable))
        {
            var boss = Spawn(id, XOf(Battle.Hero) + 2, y: 0);
            var states = boss.GetComponent<HeroStateMachineComponent>()!;
            Battle.StepUntil(() => states.HeroStateMachine?.GetCurrentStateName() == StateName.IDLE);

            var seconds = Enumerable.Range(0, rounds).Average(_ => StrikeFromBehind(boss));

            Assert.True(seconds < meanSeconds, $"{id} took {seconds:0.0} s on average");
            Clear();
        }
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_foe_that_is_left_alone_with_the_hero_attacks_him_wherever_it_appears()
    {
        (float X, float Y)[] places = [(0.2f, 0), (6, 0), (14, 0), (0.3f, 2.2f)];
        EnterEmptyPlace();
        Spawn(Brazier, XOf(Battle.Hero) - 3, y: 0);
        foreach (var id in FoesWhere(row => row.ShowRole() == EntityRole.Mob && row is { subId: 1, moveSpeed: > 0 }))
        foreach (var (x, y) in places.Where(place => place.Y == 0 || RowOf(id).flying))
        {
            var foe = Spawn(id, XOf(Battle.Hero) + x, y);
            var attacks = CastsOf(foe);

            // The slowest one needs ten seconds to come near from the farthest place.
            Battle.Step(13 * FramesPerSecond);

            Assert.True(attacks.Count > 0, $"{id} at ({x}, {y}) did nothing");
            Assert.DoesNotContain(attacks, skill => skill.StringValue is "5005_Skill2_1" or "7004_Skill2_1");
            Clear();
        }
        Assert.Empty(Battle.Errors);
    }

    [Fact]
    public void A_hazard_rests_once_the_last_fighter_has_fallen()
    {
        EnterEmptyPlace();
        var brazier = Spawn(Brazier, XOf(Battle.Hero) + 2, y: 0);
        var foe = Spawn("1100_1", XOf(Battle.Hero) + 12, y: 0);
        var casts = CastsOf(brazier);
        Battle.StepUntil(() => casts.Count > 0);

        Battle.Kill(foe);
        Battle.Step(12 * FramesPerSecond);

        Assert.Single(casts);
    }

    [Fact]
    public void A_candle_sister_prays_for_hurt_fighters_only()
    {
        const string prayer = "5005_Skill2_1";
        EnterEmptyPlace();
        var sister = Spawn("5005_1", XOf(Battle.Hero) + 6, y: 0);
        var ally = Spawn("5006_1", XOf(sister) + 1, y: 0);
        Wound(Spawn("7001_1", XOf(sister) + 2, y: 0));
        var casts = CastsOf(sister);

        Battle.Step(6 * FramesPerSecond);
        Assert.DoesNotContain(casts, skill => skill.StringValue == prayer);

        Wound(ally);
        Battle.Step(6 * FramesPerSecond);
        Assert.Contains(casts, skill => skill.StringValue == prayer);

        static void Wound(Entity fighter)
        {
            var health = fighter.GetComponent<HealthComponent>()!;
            health.IncreaseMaxHealthBy(health.MaxHealth);
        }
    }

    [Fact]
    public void An_arena_opponent_finishes_his_combos()
    {
        // The last blow of a heavy weapon comes after 17 seconds on average, but once in ten duels after more than 20.
        const float maxSeconds = 90;
        (int Style, int Hits)[] combos = [(1, 5), (2, 4), (3, 3)];
        foreach (var group in Enumerable.Range(1, 5))
        foreach (var (style, hits) in combos)
        {
            var opponent = BattleLauncher.CreateHero(group);
            opponent.pvePresetData.EquipEquipment(WeaponsOf(opponent)[style - 1]);
            Battle.Enter(new("99_1_Normal"), BattleLauncher.CreateHero(), opponent: opponent);
            Battle.StepUntil(() => Battle.Monsters.Count > 0);
            Strengthen(Battle.Hero);
            var attacks = CastsOf(Battle.Monsters[0]);

            Battle.StepUntil(
                () =>
                    attacks.Exists(skill => skill.Category == SkillCategory.NormalAttack && skill.MinorId == hits && skill.Level == style),
                maxSeconds
            );
        }
        Assert.Empty(Battle.Errors);
    }

    private static void Strengthen(Entity fighter) => fighter.GetComponent<HealthComponent>()!.SetHealthTo(100_000_000);

    private static List<EquipmentCollectData> WeaponsOf(MainCharacterData hero) =>
        hero.inventoryData.GetAllEquipmentCollectDatas().FindAll(piece => piece.equipmentConfigId.equipmentType == EquipmentType.Weapon);

    /// <summary>Grows with every attack and skill of the creature.</summary>
    private static List<SkillId> CastsOf(Entity creature)
    {
        var casts = new List<SkillId>();
        creature.GetComponent<SkillComponent>()!.Character!.PostSkillCastEventHandler += (_, cast) =>
        {
            if (cast.SkillId.Category is SkillCategory.NormalAttack or SkillCategory.Skill or SkillCategory.Swap)
                casts.Add(cast.SkillId);
        };
        return casts;
    }

    private void EnterEmptyPlace()
    {
        Battle.Enter(new("4_6_Normal"));
        Battle.Driver.dungeonLogic.Stop();
        Strengthen(Battle.Hero);
        start = HeroBody.PositionV3;
    }

    private HeroConfig.BasicStats RowOf(string id) =>
        Battle.Get<ConfigManager>().GetConfig<HeroAndMonsterConfig>().MonsterConfig.constantStat[id];

    private List<string> FoesWhere(Predicate<HeroConfig.BasicStats> matches) =>
        [
            .. from row in Battle.Get<ConfigManager>().GetConfig<HeroAndMonsterConfig>().MonsterConfig.constantStat
            where matches(row.Value)
            select row.Key,
        ];

    private Entity Spawn(string id, float x, float y)
    {
        var creation = Battle.Driver.EntitySpawner.SpawnEntity(
            new(id),
            1,
            x,
            y,
            SpawnSource.Skill,
            Direction.Left,
            [1],
            EntityGroup.GROUP_B
        );
        Battle.StepUntil(() => creation.State == PromiseState.Resolved);
        Strengthen(creation.Value);
        return creation.Value;
    }

    /// <summary>The next foe finds the hero where the first one met him.</summary>
    private void Clear()
    {
        Battle.Monsters.ForEach(foe => Battle.Kill(foe));
        Battle.Step(FramesPerSecond);
        HeroBody.ForceSetPosition(start);
        Battle.Step();
    }

    /// <summary>Puts the hero behind the boss, who attacks without a pause.</summary>
    /// <returns>The seconds until it faces him, or has driven him away.</returns>
    private float StrikeFromBehind(Entity boss)
    {
        const int framesPerBlow = 12;
        const float distance = 1.5f;
        var body = boss.GetComponent<MovementComponent>()!;
        var facing = body.FacingDirection;
        var behind = facing == Direction.Right ? -1 : 1;
        HeroBody.ForceSetPosition(new(body.Position.X + behind * distance, 0, 0));
        HeroBody.FacingDirection = facing;
        var frames = 0;
        for (; body.FacingDirection == facing && (XOf(Battle.Hero) - XOf(boss)) * behind > 0 && frames < 10 * FramesPerSecond; frames++)
        {
            if (frames % framesPerBlow == 0)
                Battle.HeroInput.StartComboAttack();
            else if (frames % framesPerBlow == framesPerBlow / 2)
                Battle.HeroInput.StopComboAttack();
            Battle.Step();
        }
        return (float)frames / FramesPerSecond;
    }
}
