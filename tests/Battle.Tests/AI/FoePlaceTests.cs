using Vitrail.Tables;

namespace Vitrail.Game.Tests;

/// <summary>Where foes are while they attack and between their attacks.</summary>
public sealed class FoePlaceTests : BattleSceneRun
{
    /// <summary>From nearer than this, a bat cannot attack.</summary>
    private const float Column = 2;

    [Theory]
    [InlineData(GameControls.Left)]
    [InlineData(GameControls.Right)]
    public void Bats_do_not_wait_over_a_hero_at_a_wall_or_gate(string control)
    {
        Enter();
        Input.Feed(Controls.KeysOf(control)[0], true);
        Battle.Step(400);

        var waiting = new[] { -1, 1 }.ToDictionary(distance => Spawn("4007_1", distance, height: 2), _ => 0);
        var longest = 0;
        Fight(
            seconds: 60,
            () =>
            {
                foreach (var bat in waiting.Keys)
                    longest = Math.Max(longest, waiting[bat] = MathF.Abs(XOf(bat) - XOf(Battle.Hero)) < Column ? waiting[bat] + 1 : 0);
            }
        );
        Assert.InRange(longest / 60f, 0.1f, 6);
    }

    [Fact]
    public void No_foe_attacks_from_outside_the_picture()
    {
        Enter();
        Input.Feed(Controls.KeysOf(GameControls.Right)[0], true);
        Battle.Step(45);
        Input.Feed(Controls.KeysOf(GameControls.Right)[0], false);
        Battle.Step(60);

        var view = Battle.Driver.camera.Get<Camera>()!;
        foreach (var kind in MonsterCatalog.Enemies)
        {
            var foe = Spawn(kind.Id, distance: 9.5f);
            var distances = new List<float>();
            foe.GetComponent<SkillComponent>()!.Character!.PostSkillCastEventHandler += (_, cast) =>
            {
                if (cast.SkillId.Category is SkillCategory.Skill or SkillCategory.Swap or SkillCategory.NormalAttack)
                    distances.Add(MathF.Abs(XOf(foe) - view.Transform.Position.X));
            };
            Fight(seconds: 8, () => { });

            Assert.True(distances.Count > 0, $"{kind.Name} does not attack");
            Assert.True(distances.Max() < view.HalfExtent.X, $"{kind.Name} attacks from {distances.Max()}");
            while (Battle.Monsters.FirstOrDefault() is { } other)
            {
                Battle.Kill(other);
                Battle.Step(30);
            }
        }
    }

    [Fact]
    public void Footmen_who_come_in_a_heap_spread_to_both_sides_of_a_hero()
    {
        const int Seconds = 25;
        Enter();
        List<Entity> foes = [.. Enumerable.Range(0, 4).Select(index => Spawn("1100_1", distance: 5 + index * 0.1f))];
        var (sameSpot, oneSide) = (0f, 0f);
        Fight(
            Seconds,
            () =>
            {
                var places = foes.ConvertAll(foe => XOf(foe) - XOf(Battle.Hero));
                places.Sort();
                sameSpot += places.Zip(places.Skip(1)).Count(pair => pair.Second - pair.First < 0.3f) / (Seconds * 60f);
                oneSide += places[0] > 0 || places[^1] < 0 ? 1 / (Seconds * 60f) : 0;
            }
        );
        Assert.True(sameSpot < 1.5f, $"{sameSpot} of them stand in front of another");
        Assert.True(oneSide < 0.4f, $"They all are on one side for {oneSide:0%} of the time");
    }

    [Fact]
    public void Nobody_waits_for_ever_behind_one_who_attacks_from_afar()
    {
        const string mortar = "5006_1";
        Enter();
        Spawn(mortar, distance: 5.7f);
        var last = Spawn(mortar, distance: 6.5f);
        var casts = 0;
        last.GetComponent<SkillComponent>()!.Character!.PostSkillCastEventHandler += (_, cast) =>
            casts += cast.SkillId.Category == SkillCategory.Skill ? 1 : 0;
        Fight(seconds: 20, () => { });
        Assert.True(casts > 0, $"It waits {XOf(last) - XOf(Battle.Hero)} from the hero");
    }

    private void Enter()
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);
        Battle.Enter(new("4_11_Normal"));
        Battle.Driver.dungeonLogic.Stop();
    }

    private Entity Spawn(string id, float distance, float height = 0)
    {
        Entity? foe = null;
        var x = XOf(Battle.Hero) + distance;
        Battle
            .Driver.EntitySpawner.SpawnEntity(new(id), 1, x, height, SpawnSource.Skill, Direction.Left, [1], EntityGroup.GROUP_B)
            .Then(spawned => foe = spawned)
            .Done();
        Battle.StepUntil(() => foe != null);
        return foe!;
    }

    /// <summary>The hero neither falls nor leaves his place.</summary>
    private void Fight(int seconds, System.Action afterStep)
    {
        var (x, movement) = (XOf(Battle.Hero), Battle.Hero.GetComponent<MovementComponent>()!);
        for (var step = 0; step < seconds * 60; step++)
        {
            Battle.Hero.GetComponent<HealthComponent>()!.SetHealthTo(1_000_000);
            Battle.Step();
            movement.Position = new(x, movement.Position.Y);
            afterStep();
        }
    }
}
