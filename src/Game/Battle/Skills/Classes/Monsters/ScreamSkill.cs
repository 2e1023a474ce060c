using Vitrail.Foundation.Gizmos;
using Character = Vitrail.Battle.Skills.Character;

namespace Vitrail.Battle;

/// <summary>Calls the allies nearby, once a cast, and asks them to cast a skill.</summary>
public abstract class ScreamSkill(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();
    private bool isScream;

    /// <summary>The skill that the settings name.</summary>
    protected SkillId NamedSkill => field ??= new(info.skillId);

    protected override void OnUpdate(float dt)
    {
        base.OnUpdate(dt);
        if (isScream || Elapsed < Seconds(info.screamAt))
            return;
        isScream = true;
        GizmosDrawer.Instance.AddRequest(new(new SphereShape(info.allyRadius, Caster.Position, new(0, 1, 0), 1), 1));
        Scream(Environment.FindNearbyCharacters(Caster, Vector3.Zero, info.allyRadius, FindingFilter.ExcludeEnemies));
    }

    /// <param name="allies">Includes the caster.</param>
    protected abstract void Scream(List<Character> allies);

    /// <summary>Asks one ally after another, except those who want the skill already. The requests outlive this skill.</summary>
    protected void Call(IEnumerable<Character> allies, SkillId skillId, int maxCount = int.MaxValue)
    {
        var inputs = allies
            .Select(ally => (DefaultUserInput)ally.UserInput)
            .Where(input => !input.IsInputSkill() || !skillId.Equals(input.SkillId()))
            .Take(maxCount);
        foreach (var (index, input) in inputs.Index())
            Tasks.WaitThenInvoke(Seconds((index + 1) * info.delayToTrigger) + Elapsed, () => input.StartSkill(skillId));
    }

    public class Info
    {
        /// <summary>Frames after the cast.</summary>
        public int screamAt;
        public float allyRadius = 5;

        /// <summary>Frames before each ally is asked. All of them also wait as long as the scream took to come.</summary>
        public int delayToTrigger = 5;
        public string skillId = "";
    }
}
