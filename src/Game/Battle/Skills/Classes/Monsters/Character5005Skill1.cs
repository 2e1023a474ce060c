/*
 * Allows movement while the elapsed time lies between two configured frames, converted to seconds,
 * with both ends included.
 */
namespace Vitrail.Battle;

/// <summary>Lets its caster move only between two frames.</summary>
public sealed class Character5005Skill1(DefaultSkill.Dependencies dependencies) : DefaultSkill(dependencies)
{
    private readonly Info info = dependencies.Extras<Info>();

    public override bool IsMoveable => Elapsed >= Seconds(info.fromFrame) && Elapsed <= Seconds(info.toFrame);

    public class Info
    {
        public int fromFrame;
        public int toFrame;
    }
}
