namespace Vitrail.Battle;

/// <summary>Why a skill is cast.</summary>
public class SkillCastingSource
{
    public enum Source
    {
        UserInput = 0,
        KilledByEnemy = 1,
        EnemyDeath = 2,
        AI = 3,
        EntityCreation = 4,
        DiePrepare = 5,
        Finish = 6,
        Resurrection = 7,
        Suicide = 8,
    }
}
