namespace Vitrail.Battle;

/// <summary>A part of a body that can be hit.</summary>
[Owned]
public sealed class WeightCollider
{
    public float weight { get; set; } = 1;

    /// <summary>The lowest counts where several are hit.</summary>
    public int priority { get; set; }

    public Collider? collider { get; set; }
}

/// <summary>The parts of a body that can be hit, the most important first.</summary>
public sealed class WeightColliders : Component
{
    public WeightCollider[] colliders { get; set; } = [];

    public WeightCollider[] Obtain()
    {
        for (var i = 0; i < colliders.Length; i++)
            colliders[i].priority = i;
        return colliders;
    }
}
