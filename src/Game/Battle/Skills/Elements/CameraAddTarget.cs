namespace Vitrail.Battle;

/// <summary>Takes a part of an enemy into view for a while.</summary>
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
        // Skills are made for exactly this order.
        camera.AddTarget(joint, fx.influenceY, fx.influenceX, fx.translationDuration);
    }

    public bool IsFinished => isRemoved;

    // Otherwise the view would never be the old one again.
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
