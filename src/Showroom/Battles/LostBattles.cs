/*
 * Prepares a hero, enters a battle with it and kills it in a loop. EnterOnStart gives each node of
 * the starting map one star and a counted try before it enters, then hands KeepKillingHero to the
 * application handler.
 */
namespace Vitrail.Showroom;

/// <summary>For tours: "open Battle/Lost" enters a battle whose hero, who has unlocked every tip and has a revival, keeps dying.</summary>
public static class LostBattles
{
    private const float SecondsAlive = 4;

    public static void Register() => Scenes.Register("Battle/Lost", () => [new(nameof(LostBattles), new EnterOnStart())]);

    private static IEnumerator<Wait> KeepKillingHero()
    {
        yield return Wait.Until(() => Logic.instance?.EntityToControl != null);
        // The hero is read anew on each pass, so the loop follows a replaced hero and ends once
        // there is none to control.
        while (Logic.instance?.EntityToControl is { } hero)
        {
            yield return Wait.Seconds(SecondsAlive);
            // The battle or the hero may have ended during the wait; then no kill is sent.
            if (Logic.instance != null && BattleUtils.IsAlive(hero))
                DieSystem.Kill(hero, hero);
        }
    }

    private sealed class EnterOnStart : Component
    {
        protected override void OnStarted()
        {
            var hero = BattleLauncher.CreateHeroWithRevival();
            for (var node = 1; node <= WorldMapUtils.NUM_OF_NODE_IN_MAP; node++)
            {
                var id = new DungeonId(WorldMapUtils.MAP_START, node, Difficulty.Normal);
                hero.worldMapData.GetNodeProgress(id).SetNodeStatus(NodeStatus.OneStar);
                WorldMapUtils.AddTryCount(id, hero);
            }
            BattleLauncher.Enter(new("4_4_Normal"), hero);
            ApplicationHandler.instance.Run(KeepKillingHero());
        }
    }
}
