namespace Vitrail.Battle;

/// <summary>Adds a joint of an enemy to the camera's targets for a while.</summary>
public sealed class CameraAddTarget : Loopable
{
    private readonly CameraAction.AddTargetFx fx;
    private readonly Camera2D camera;
    private readonly CameraTarget first;
    private readonly Transform joint;
    private readonly (float X, float Y) influence;
    private double elapsed;
    private bool isRemoved;

    public CameraAddTarget(CameraAction.AddTargetFx fx, Skills.Environment environment, Skills.Character caster)
    {
        var enemy = environment.FindEnemy(caster) ?? throw new InvalidOperationException("There is no enemy to show");
        joint =
            enemy.SceneObject.FindNearest(fx.joint)?.Transform
            ?? throw new InvalidOperationException($"\"{enemy.SceneObject}\" has no joint \"{fx.joint}\"");
        this.fx = fx;
        camera = environment.Camera;
        first = camera.Targets[0];
        influence = (first.InfluenceX, first.InfluenceY);
        (first.InfluenceX, first.InfluenceY) = (fx.curInfX, fx.curInfY);
        // The axes are crossed on purpose: skill files rely on it.
        camera.AddTarget(joint, fx.influenceY, fx.influenceX, fx.translationDuration);
    }

    public bool IsFinished => isRemoved;

    // Otherwise a skill that ends first would leave the camera changed.
    public bool EndsWithSkill => true;

    public void Update(float dt) => elapsed += dt;

    public void LateUpdate(float dt)
    {
        if (elapsed >= fx.duration)
            Interrupt();
    }

    public void Interrupt()
    {
        if (isRemoved)
            return;
        isRemoved = true;
        camera.RemoveTarget(joint);
        (first.InfluenceX, first.InfluenceY) = influence;
    }
}
