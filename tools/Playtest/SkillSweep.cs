using Vitrail.Tables;

namespace Vitrail.Playtest;

/// <summary>Casts every skill of one character group once at a victim, and collects the errors that this logs.</summary>
internal static class SkillSweep
{
    /// <summary>Stands for all groups in a list of nodes.</summary>
    public const string Name = "skills";

    /// <summary>Comes before the group's number in a trial's node.</summary>
    public const string Prefix = Name + "_";

    /// <summary>In frames of 1/30 s. Passives and poses never end by themselves, so they are watched for the maximum.</summary>
    private const int MinFrames = 15,
        MaxFrames = 180;

    /// <summary>The Foreman's hammer.</summary>
    private static readonly SkillId Knockdown = new("40010_NormalAttack1_1");

    public static IEnumerable<string> AllGroups => MoveList.All.Select(list => Prefix + list.Group);

    public static TrialResult Run(Trial trial)
    {
        using var sparring = new Sparring();
        var skills = MoveList.Of(int.Parse(trial.Node[Prefix.Length..])).Skills.Where(skill => !IsTrait(skill.Id)).ToList();
        List<string> errors =
        [
            .. skills.SelectMany(skill => ErrorsOf(sparring, skill).Select(error => $"{skill.Id.StringValue}: {error}")),
        ];
        return new(trial, errors.Count == 0 ? Outcome.Won : Outcome.Broken) { Errors = errors, Trace = [$"{skills.Count} skills"] };
    }

    /// <summary>A boss has these only in the boss trial.</summary>
    private static bool IsTrait(SkillId id) => id.Category.ShowSubParentSkillCategory() == SubParentSkillCategory.PassiveTrait;

    private static List<string> ErrorsOf(Sparring sparring, SkillBuilder skill)
    {
        sparring.Errors.Clear();
        try
        {
            sparring.SetUp(SetupFor(skill));
            if (skill.Id.Category == SkillCategory.PassiveRecovery)
                ThrowCaster(sparring);
            Cast(sparring, skill.Id);
        }
        catch (Exception error)
        {
            sparring.Errors.Add($"{error}");
        }
        return [.. sparring.Errors.Distinct()];
    }

    private static SparringSetup SetupFor(SkillBuilder skill)
    {
        var id = skill.Id;
        var kinds = Array.FindAll(MonsterCatalog.All, creature => creature.Group == id.GroupId);
        var sub = Array.Find(kinds, kind => kind.Sub == id.Level)?.Sub ?? 1;
        var victim =
            id.Category == SkillCategory.FinishMove ? id.MinorId
            : id.Category == SkillCategory.PassiveRecovery ? Knockdown.GroupId
            : kinds.Length == 0 ? MonsterCatalog.Enemies[0].Group
            : HeroTables.All[0].Group;
        return new(new(id.GroupId, sub), new(victim, 1))
        {
            Style = Math.Clamp(skill.PlayStyle, 1, 3),
            Granted = id,
            PetRarity = id is { Category: SkillCategory.Spawn, Level: 0 } ? Rarity.Common : Rarity.Rare,
        };
    }

    private static void ThrowCaster(Sparring sparring)
    {
        sparring.Victim.CastSkill(Knockdown, SkillCastingSource.FromUserInput());
        while (sparring.Frame < MaxFrames && !sparring.Caster.GetListModifiers().Any(ThrowModifiers.IsThrow))
            sparring.Play("wait");
        sparring.Play("wait*4");
    }

    /// <summary>A passive has been cast with the spawn already.</summary>
    private static void Cast(Sparring sparring, SkillId id)
    {
        var caster = sparring.Caster;
        var wasCast = IsRunning();
        caster.PostSkillCastEventHandler += (_, cast) => wasCast |= cast.SkillId.Equals(id);
        if (!wasCast)
            sparring.Play(id.StringValue);
        sparring.Play($"wait*{MinFrames}");

        // The state machine accepts some skills only in a situation of their own, such as a swap in the air.
        if (!wasCast)
            caster.CastSkill(id, SkillCastingSource.FromUserInput());
        while (sparring.Frame < MaxFrames && IsRunning())
            sparring.Play("wait");

        bool IsRunning() => caster.OngoingSkills().Contains(id);
    }
}
