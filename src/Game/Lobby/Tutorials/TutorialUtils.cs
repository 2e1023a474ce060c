namespace Vitrail.Lobby;

public static class TutorialUtils
{
    /// <summary>The node that ends the guided start of the game.</summary>
    public const string DungeonFinishFlowTut = "4_7_Normal";

    private static readonly RunState<bool> ForceBack = new(() => false);

    /// <summary>Set by a tutorial that leads out of the world map; the world map clears it.</summary>
    public static bool IsForceBackInWorldMap
    {
        get => ForceBack.Value;
        set => ForceBack.Value = value;
    }

    /// <summary>From then on no tutorial starts.</summary>
    public static bool IsForceFinishFinalTutorial(MainCharacterData hero) =>
        hero.worldMapData.GetNodeProgress(new(DungeonFinishFlowTut)).nodeCombatLogInfo.tryCount > 0;
}
