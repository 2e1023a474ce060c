namespace Vitrail.Lobby;

/// <summary>Starts a duel between the two test heroes.</summary>
public sealed class PvpCharacterSelectionView : DungeonSelectorView
{
    private const EnterDungeonFrom Origin = EnterDungeonFrom.PvpCharacterSelection;

    private static readonly DungeonId Arena = new(99, 0, Difficulty.Normal);

    protected override void PerformEnterLogic(DungeonId dungeonId, MainCharacterData player1, MainCharacterData player2) =>
        new EnterPvpLogic(Arena, player1, Origin) { player2MainCharacterData = player2 }.Enter(
            Arena.MapId,
            Arena.NodeId,
            Arena.Difficulty,
            player1,
            Origin
        );
}
