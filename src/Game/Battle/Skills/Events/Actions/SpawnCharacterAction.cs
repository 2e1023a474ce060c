namespace Vitrail.Battle;

/// <summary>Spawns characters into the caster's group.</summary>
public class SpawnCharacterAction() : BaseAction(ActionType.SpawnCharacter)
{
    /// <summary>As <see cref="subId"/>: the summoner's own, so that each variant summons its like.</summary>
    public const int SubIdOfSummoner = 0;

    public int groupId = 1100;
    public int subId = 1;
    public int spawnSkillMinorId = 1;

    /// <summary>The levels of entrance that the character may use, with commas between.</summary>
    public string spawnSkillLevels = "1";

    /// <summary>For a caster facing right.</summary>
    public Vector2 relativeSpawnPosition;
    public int spawnCount;

    /// <summary>Seconds between two of them.</summary>
    public float spawnInterval;

    /// <summary>The group is drawn from a list.</summary>
    public bool useMultipleSpawn;
    public int sizeMultipleSpawn;
    public int[] multipleGroupIds = [];

    public CharacterId Summoned(int group, CharacterId summoner) => new(group, subId == SubIdOfSummoner ? summoner.SubId : subId);
}
