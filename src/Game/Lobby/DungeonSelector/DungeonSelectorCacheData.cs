/*
 * Keeps the last map, node, difficulty and heroes; two heroes exist by default, so indexes 0 and 1
 * work.
 */
namespace Vitrail.Lobby;

/// <summary>What a selector remembers between runs.</summary>
public sealed class DungeonSelectorCacheData
{
    public int map = 4;
    public int node = 1;
    public Difficulty Difficulty;
    public DungeonSelectorCharacterData[] CharacterDatas = [new(), new()];

    public DungeonSelectorCharacterData GetCharacterData(int index) => CharacterDatas[index];
}
