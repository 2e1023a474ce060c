using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Vitrail.Player;

/// <summary>
/// How strong a character is before a battle begins, put together from all that adds to it. <see cref="StatRoute"/> says what adds to which stat.
/// </summary>
public sealed class CharacterStats
{
    private readonly Dictionary<string, CombineStat> combined = [];
    private readonly Dictionary<string, BasicStat> basic = [];

    public CombineStat Attack => Combined();
    public CombineStat Def => Combined();
    public CombineStat Hp => Combined();
    public CombineStat MobDamage => Combined();
    public CombineStat BossDamage => Combined();
    public CombineStat PvPDamage => Combined();
    public CombineStat HpRecovery => Combined();
    public CombineStat LifeSteal => Combined();
    public CombineStat MobDamageResist => Combined();
    public CombineStat PvEDamage => Combined();
    public BasicStat DamageReductionScale => Basic();
    public BasicStat CriticalDamageScale => Basic();
    public BasicStat CriticalChanceScale => Basic();
    public BasicStat CriticalDmgResistScale => Basic();
    public BasicStat CDReductionScale => Basic();
    public BasicStat DamageUpScale => Basic();
    public BasicStat PvEResistScale => Basic();
    public BasicStat PvPResistScale => Basic();
    public BasicStat SkillScale => Basic();
    public BasicStat SkillResistScale => Basic();
    public BasicStat PiercingScale => Basic();
    public BasicStat PiercingFlat => Basic();
    public BasicStat AetherCapacity => Basic();
    public BasicStat HealingAmplifyScale => Basic();
    public BasicStat PotionHealingUp => Basic();
    public BasicStat PowerUpDropRate => Basic();
    public BasicStat ItemDropRate => Basic();
    public BasicStat ExpBonus => Basic();
    public BasicStat BloodShardBonus => Basic();
    public BasicStat AetherGainUp => Basic();

    /// <summary>Only the level decides it; sums leave it alone.</summary>
    public BasicStat HealthBarCount { get; } = new();

    /// <summary>What the set holds for a stat of equipment; for attack, defence and health the whole of it.</summary>
    public float GetFinalValue(StatType type) => StatRoute.Of(type)?.Read(this) ?? 0;

    /// <summary>Changes the left one and returns it.</summary>
    public static CharacterStats operator +(CharacterStats left, CharacterStats right)
    {
        foreach (var (name, stat) in right.combined)
            left.Combined(name).Add(stat);
        foreach (var (name, stat) in right.basic)
            left.Basic(name).Add(stat.GetFinalValue());
        return left;
    }

    private CombineStat Combined([CallerMemberName] string name = "") => Member(combined, name);

    private BasicStat Basic([CallerMemberName] string name = "") => Member(basic, name);

    private static T Member<T>(Dictionary<string, T> members, string name)
        where T : new() => CollectionsMarshal.GetValueRefOrAddDefault(members, name, out _) ??= new();
}
