namespace Vitrail.Playtest;

// What happens before a measurement. Times are frames of 1/30 s.
internal sealed partial class Bench
{
    private const string Blow = "attack wait*12";
    private const float StrikingDistance = 1.6f;

    /// <summary>Without it, only measurements that need no script are possible.</summary>
    public Sparring? Sparring { get; init; }

    /// <summary>The skill that the text describes, whether the hero has it or not.</summary>
    public SkillId? Skill { get; init; }

    private Sparring Stage => Sparring ?? throw new InvalidOperationException("The measurement needs a sparring");
    private int Group => CharacterOf(hero).CharacterId.GroupId;
    private double Attack => StatsOf(hero).CharacterStats.FindStats(StatsType.Atk)!.BakedFloatValue;

    public Bench Play(string script)
    {
        Stage.Play(script);
        return this;
    }

    public Bench Strike() => Play(Blow);

    public Bench Cast() => Play($"{Group}_Skill1_1 wait*30");

    /// <summary>Nothing happens if the hero doesn't have the skill.</summary>
    public Bench Use() => Stage.Caster.GetSkillCastingRequirements(Skill!) == null ? this : Play($"{Skill} wait*2");

    public Bench Wound(double shareLeft)
    {
        Health.Health = (int)Math.Ceiling(shareLeft * Health.MaxHealth);
        return Play("wait");
    }

    public Bench WoundFoe(double shareLeft)
    {
        var health = HealthOf(Foe);
        health.Health = (int)Math.Ceiling(shareLeft * health.MaxHealth);
        return this;
    }

    public Bench BeHit(string script = "wait*60")
    {
        CharacterOf(Foe).CastSkill(new("1100_NormalAttack1_1"), SkillCastingSource.FromUserInput());
        return Play(script);
    }

    /// <summary>Another foe takes the place of the dead one.</summary>
    public Bench Kill()
    {
        HealthOf(Foe).Health = 1;
        Strike();
        Stage
            .Sandbox.Spawn(new("1100_1"), Stage.Caster.Position.X + StrikingDistance, Direction.Left, EntityGroup.GROUP_B)
            .Then(next => Foe = next, _ => { });
        return Play("wait*30");
    }

    public Bench Die()
    {
        Wound(0.003).BeHit();
        Stage.Caster.InterruptOngoingSkills();
        return this;
    }

    public double SafeSecondsAfterDeath()
    {
        const int MaxFrames = 200,
            FramesPerSecond = 30;
        var safe = 0;
        Wound(0.003);
        CharacterOf(Foe).CastSkill(new("1100_NormalAttack1_1"), SkillCastingSource.FromUserInput());
        for (var frame = 0; frame < MaxFrames; frame++)
        {
            Play("wait");
            safe += StatsOf(hero).CharacterStats.FindStats(StatsType.Immune)!.BakedIntValue >= 1 ? 1 : 0;
        }
        return safe / (double)FramesPerSecond;
    }

    /// <summary>In multiples of the attack: everything that follows from one plain blow.</summary>
    public double DamageOfBlow(int blows = 60)
    {
        MakeSturdy();
        for (var blow = 0; blow < blows; blow++)
        {
            PlaceFoe();
            Play("attack wait*40");
        }
        return Stage.Hits.Sum(hit => hit.Damage) / Attack / blows;
    }

    /// <summary>The raven stays for eight blows.</summary>
    public double DamageWithRaven()
    {
        const int Blows = 8;
        var plain = DamageOfBlow();
        return Blows * (Use().DamageOfBlow(Blows) - plain);
    }

    public double DamageOfParry()
    {
        MakeSturdy();
        CharacterOf(Foe).CastSkill(new("1100_NormalAttack1_1"), SkillCastingSource.FromUserInput());
        Play("wait*8").Use().Play("wait*30");
        return Stage.Hits.Sum(hit => hit.Damage) / Attack;
    }

    /// <summary>Of the five that hit in four seconds. The burst with which they appear throws foes away.</summary>
    public double DamageOfShards()
    {
        Use().Play("wait*60");
        PlaceFoe();
        return 5 * DamageOfNearness();
    }

    /// <summary>In multiples of the attack: a usual hit that a foe takes for standing near.</summary>
    public double DamageOfNearness()
    {
        MakeSturdy();
        Play("wait*600");
        var hits = Stage.Hits.Select(hit => hit.Damage).DefaultIfEmpty().Order().ToList();
        return hits[hits.Count / 2] / Attack;
    }

    /// <summary>In multiples of the attack: what a foe within reach takes from one cast.</summary>
    public double DamageOfSkill(string script)
    {
        MakeSturdy();
        Play(script);
        return Stage.Hits.Sum(hit => hit.Damage) / Attack;
    }

    public double StolenShare()
    {
        MakeSturdy();
        Health.SetHealthTo(SturdyHealth);
        Wound(0.1);
        var before = Health.Health;
        Play($"{Group}_Skill4_1 wait*60");
        return (Health.Health - before) / Stage.Hits.Sum(hit => (double)hit.Damage);
    }

    public double CooldownOfSkill()
    {
        SkillId skill = new(Group, SkillCategory.Skill, 1, 1);
        return Play($"{skill} wait").CooldownOf(skill);
    }

    /// <summary>Seconds; 0 if the hero doesn't have the skill.</summary>
    public double CooldownOf(SkillId skill)
    {
        if (Stage.Caster.GetSkillCastingRequirements(skill) is not { } requirement)
            return 0;
        requirement.GetCooldownInfo(out _, out _, out var duration);
        return duration;
    }

    /// <summary>What a rune of mending gives back.</summary>
    public double Mending()
    {
        Wound(0.1);
        var before = Health.Health;
        Stage.Sandbox.Spawn(new("100_3"), Stage.Caster.Position.X - 2, Direction.Left, EntityGroup.GROUP_B);
        Play("wait*30 left*25 wait*10");
        return Health.Health - before;
    }

    private void PlaceFoe() => CharacterOf(Foe).SetPosition((Vector2)Stage.Caster.Position + new Vector2(StrikingDistance, 0));

    private static DefaultSkillCharacter CharacterOf(Entity entity) => entity.GetComponent<SkillComponent>()!.Character!;

    /// <summary>Large numbers and no critical hits, so that neither rounding nor chance shows.</summary>
    private void MakeSturdy()
    {
        StatsOf(hero).CharacterStats.FindStats(StatsType.Atk)!.SetBaseFloatValue(100_000);
        StatsOf(hero).CharacterStats.FindStats(StatsType.CriticalChanceScale)!.SetBaseFloatValue(-10);
        StatsOf(Foe).CharacterStats.FindStats(StatsType.Def)!.SetBaseFloatValue(0);
        HealthOf(Foe).SetHealthTo(SturdyHealth);
        Stage.Hits.Clear();
    }
}
