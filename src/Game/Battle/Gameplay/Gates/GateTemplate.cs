namespace Vitrail.Battle;

/// <summary>
/// A stained-glass window across the way. The camera stops at the gate's position, so the window stands left of it,
/// and right of it once the gate has turned around behind the hero.
/// </summary>
[Template(Path)]
public sealed class GateTemplate : ITemplate
{
    public const string Path = "Maps/Gate";

    /// <summary>From the gate's position to the far side of the window.</summary>
    public const float Width = 1.2f;

    private const string Looks = "Effect/Effect Common/gate";

    /// <summary>The name by which projectiles recognise the obstacle.</summary>
    private const string BlockName = "gate";

    /// <summary>Reaches from below the ground to above the ceiling.</summary>
    private const float BlockHeight = 60;

    /// <summary>Seconds for which the camera keeps showing the shattering gate.</summary>
    private const float CameraWait = 0.35f;

    public SceneObject Build(string path)
    {
        var gate = new SceneObject("Gate", new StageCameraConfig { waitTimeToAdjustCameraRight = CameraWait });
        var block = new SceneObject(BlockName, new BoxCollider { Size = new(Width, BlockHeight, 1) }) { Parent = gate };
        block.Transform.LocalPosition = new(-Width / 2, 0);
        Templates.Instantiate(Templates.Find(Looks) ?? throw new FileNotFoundException($"There is no {Looks}"), gate);
        return gate;
    }
}
