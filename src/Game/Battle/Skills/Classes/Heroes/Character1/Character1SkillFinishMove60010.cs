namespace Vitrail.Battle;

/// <summary>A finishing move whose body follows authored curves. The root moves along, so that the camera and the hits follow.</summary>
/// <param name="curves">The local position of the body joint over the seconds; null leaves the hero in place.</param>
public class Character1SkillFinishMove60010(DefaultSkill.Dependencies dependencies, AnimationCurveContainer? curves)
    : FinishMoveSkill(dependencies)
{
    public const string CurvesPath = "Characters/Group_1/SkillConfig/Active/1_Finish_60010_Root_M_localPositionCurves";

    private readonly Info info = dependencies.Extras<Info>();
    private readonly Transform? joint = dependencies.Caster.SceneObject.FindDeepChild("Root_M")?.Transform;
    private (Vector3 Position, Vector3 JointOffset)? start;
    private float simulatedTime;

    public static AnimationCurveContainer? LoadCurves()
    {
        var loaded = Resources.Load<AnimationCurveContainer>(CurvesPath);
        if (loaded is not { xyzCurves.Length: 3 })
            DLog.LogError($"{CurvesPath} xyzCurves: three curves are required");
        return loaded;
    }

    protected override void OnLateUpdate(float dt)
    {
        base.OnLateUpdate(dt);
        if (joint == null || curves?.xyzCurves is not [var x, var y, var z] || Elapsed < Seconds(info.startFrame))
            return;
        var (origin, offset) = start ??= (Movement.PositionV3, joint.Position - Movement.PositionV3);
        simulatedTime += dt;
        joint.LocalPosition = new(x.Sample(simulatedTime), y.Sample(simulatedTime), z.Sample(simulatedTime));
        Movement.ForceSetPosition(origin + (joint.Position - Movement.PositionV3) - offset);
        joint.Position = Movement.PositionV3 + offset;
    }

    public new class Info : FinishMoveSkill.Info
    {
        public int startFrame;
    }
}
