/*
 * Replaces only the entry step: the dungeon chosen in the base view gives way to Arena, while the
 * saved choice is shared through the same preferences key.
 */
namespace Vitrail.Lobby;

/// <summary>Starts a duel between the two test heroes.</summary>
public sealed class PvpCharacterSelectionView : DungeonSelectorView
{
    private static readonly DungeonId Arena = new(99, 0, Difficulty.Normal);

    protected override void PerformEnterLogic(DungeonId dungeonId, MainCharacterData player1, MainCharacterData player2) =>
        new EnterPvpLogic { player2MainCharacterData = player2 }.Enter(Arena, player1, EnterDungeonFrom.PvpCharacterSelection);
}
