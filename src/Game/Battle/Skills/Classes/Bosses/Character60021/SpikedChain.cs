namespace Vitrail.Battle;

/// <summary>One ball on a chain. It exists twice: as a weapon that swings on a rope, and as the figure's copy, which clips move.</summary>
internal sealed class SpikedChain(SceneObject body, string startJointName, string templatePath, string rendererName, string ballJointName)
{
    private readonly SceneObject startJoint = Find(body, startJointName);
    private readonly Renderer rigRenderer = Find(body, rendererName).Get<Renderer>()!;
    private readonly Transform rigBall = Find(body, ballJointName).Transform;
    private SceneObject? container;
    private SceneObject? handle;
    private Transform? ball;
    private Rope? rope;

    /// <summary>Of the ball that is seen.</summary>
    public Vector2 BallPosition => rigRenderer.Enabled || ball == null ? rigBall.Position : ball.Position;

    /// <summary>Holds the swinging ball a share of the way from a point to the figure's ball.</summary>
    public void PullToRig(Vector2 from, float share)
    {
        rope?.IsEndHeld = true;
        ball?.Position = Vector2.Lerp(from, rigBall.Position, share);
    }

    public void SwapToRig()
    {
        rigRenderer.Enabled = true;
        DestroyWeapon();
    }

    public void HideRig() => rigRenderer.Enabled = false;

    /// <summary>Lets the weapon swing again, whatever stage an attack has left it in.</summary>
    public void Restore(Direction facing)
    {
        if (container == null)
            InstantiateWeapon(facing);
        rope!.IsEndHeld = false;
        HideRig();
    }

    /// <summary>The new weapon starts where the figure's copy is.</summary>
    public void InstantiateWeapon(Direction facing)
    {
        DestroyWeapon();
        container = Templates.Instantiate(
            Templates.Find(templatePath) ?? throw new InvalidOperationException($"There is no effect \"{templatePath}\"")
        );
        container.Transform.LocalScale = new(facing == Direction.Left ? -1 : 1, 1, 1);
        container.Transform.Position = startJoint.Transform.Position;
        handle = Find(container, "Handle");
        handle.Parent = startJoint;
        handle.Transform.LocalPosition = Vector3.Zero;
        ball = Find(container, "Spike").Transform;
        ball.Position = rigBall.Position;
        rope = Find(container, "Chain").Get<Rope>()!;
        rope.LayTo(rigBall.Position);
    }

    public void DestroyWeapon()
    {
        container.IfAlive()?.Destroy();
        handle.IfAlive()?.Destroy();
        (container, handle, ball, rope) = (null, null, null, null);
    }

    public void SetGround(float? height) => rope?.Ground = height;

    private static SceneObject Find(SceneObject parent, string name) =>
        parent.FindDeepChild(name) ?? throw new InvalidOperationException($"{parent} has no part \"{name}\"");
}
