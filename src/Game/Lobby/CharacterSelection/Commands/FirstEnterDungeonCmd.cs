namespace Vitrail.Lobby;

/// <summary>Sends a hero who has never fought into the first battle, and any other into the lobby.</summary>
public sealed class FirstEnterDungeonCmd : Command
{
    private static readonly DungeonId FirstNode = new(WorldMapUtils.MAP_START, 1, Difficulty.Normal);

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private LoadMainSceneSignal LoadMainSceneSignal { get; set; }

    public override void Execute()
    {
        if (Hero.worldMapData.GetNodeProgress(FirstNode).nodeCombatLogInfo.tryCount < 1)
            new EnterDungeonLogic().Enter(FirstNode, Hero, EnterDungeonFrom.WorldMap);
        else
            LoadMainSceneSignal.Dispatch();
    }
}
