namespace Vitrail.Game.Tests;

public sealed class FlyerTests : BattleSceneRun
{
    /// <summary>From nearer than this, a bat cannot attack.</summary>
    private const float Column = 2;

    private const int Seconds = 60;

    [Theory]
    [InlineData(GameControls.Left)]
    [InlineData(GameControls.Right)]
    public void Bats_do_not_wait_over_a_hero_at_a_wall_or_gate(string control)
    {
        PlayerPrefsX.SetBool(PlayerPrefsX.ENABLE_AI_CONFIG, true);
        Battle.Enter(new("4_1_Normal"));
        Battle.Driver.dungeonLogic.Stop();
        Input.Feed(Controls.KeysOf(control)[0], true);
        Battle.Step(400);

        var waiting = SpawnBats().ToDictionary(bat => bat, _ => 0);
        var longest = 0;
        for (var step = 0; step < Seconds * 60; step++)
        {
            Battle.Hero.GetComponent<HealthComponent>()!.SetHealthTo(1_000_000);
            Battle.Step();
            foreach (var bat in waiting.Keys)
                longest = Math.Max(longest, waiting[bat] = MathF.Abs(XOf(bat) - XOf(Battle.Hero)) < Column ? waiting[bat] + 1 : 0);
        }
        Assert.InRange(longest / 60f, 0.1f, 6);
    }

    private List<Entity> SpawnBats()
    {
        var bats = new List<Entity>();
        foreach (var offset in new[] { -1, 1 })
            Battle
                .Driver.EntitySpawner.SpawnEntity(
                    new("4007_1"),
                    level: 1,
                    XOf(Battle.Hero) + offset,
                    spawnY: 2,
                    SpawnSource.Skill,
                    Direction.Left,
                    [1],
                    EntityGroup.GROUP_B
                )
                .Then(bats.Add)
                .Done();
        Battle.StepUntil(() => bats.Count == 2);
        return bats;
    }
}
