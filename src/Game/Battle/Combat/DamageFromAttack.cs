namespace Vitrail.Battle;

public class DamageFromAttack
{
    public enum SourceType { Skill = 0, Modifier = 1, DieSystem = 2 }
}
