namespace Vitrail.Battle;

/// <summary>The figure in a tongue effect. It stops answering when the effect is back in the pool.</summary>
internal sealed class Tongue
{
    private readonly Vfx effect;
    private readonly ClipPlayer player;
    private readonly Material[] materials;

    public Tongue(Vfx effect, ClipPlayer player, Direction facing, float speed)
    {
        (this.effect, this.player) = (effect, player);
        var root = effect.SpawnedObject!;
        materials = [.. root.GetAllInChildren<Surface>().Select(surface => surface.Material)];
        // A pooled effect still has the speeds and cuts of its last use.
        foreach (var state in player.States)
            state.Speed = state.Enabled ? speed : 1;
        SetCutoff(0);
        SetClippingPlane(Vector2.Zero, Vector2.Zero);
        if (facing != Direction.Left)
            return;
        root.Transform.Euler = -root.Transform.Euler;
        root.Transform.LocalScale *= new Vector3(-1, 1, 1);
    }

    public Transform? Root => effect.SpawnedObject?.Transform;

    public Vector2? JointPosition(string name) => Root?.Owner.FindDeepChild(name)?.Transform.Position;

    /// <summary>Null without such a clip.</summary>
    public ClipState? Play(string clip) => Root != null && player.Play(clip) ? player.Find(clip) : null;

    public void SetCutoff(float share)
    {
        foreach (var material in LiveMaterials)
            material.SetFloat(Material.Cutoff, share);
    }

    public void SetClippingPlane(Vector2 origin, Vector2 normal)
    {
        foreach (var material in LiveMaterials)
        {
            material.SetVector(Material.PlaneOrigin, origin);
            material.SetVector(Material.PlaneNormal, normal);
        }
    }

    public void Interrupt() => effect.Interrupt();

    private Material[] LiveMaterials => Root == null ? [] : materials;
}
