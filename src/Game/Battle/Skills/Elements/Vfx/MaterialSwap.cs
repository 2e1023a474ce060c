/*
 * Puts one material on all slots of the given renderers, animates it through MaterialModifiers and
 * later puts the remembered materials back. The tracker, a component on the caster's scene object,
 * holds the running swap of each name, so a new swap can end the one before it. Returning the
 * materials works once; later calls and updates do nothing.
 */
namespace Vitrail.Battle;

/// <summary>
/// Draws parts of the caster with another material until the effect ends, however it ends. The next swap of the same
/// parts ends this one first.
/// </summary>
internal sealed class MaterialSwap
{
    private readonly string name;
    private readonly ChangeMaterialTracker tracker;
    private readonly FlashingColorComponent? flashing;
    private readonly List<(Renderer Renderer, IReadOnlyList<Material> Materials)> originals = [];
    private readonly MaterialModifiers modifiers;
    private bool isOver;

    public MaterialSwap(
        Skills.Character caster,
        string name,
        IEnumerable<Renderer> renderers,
        Material material,
        List<VfxAction.MaterialValueModifier> values,
        List<VfxAction.MaterialColorModifier> colors
    )
    {
        this.name = name;
        tracker = caster.SceneObject.GetOrAdd<ChangeMaterialTracker>();
        // This must run before the originals are read. It makes an earlier swap of this name
        // restore its renderers, otherwise that swap's material would be remembered as the
        // original.
        tracker.Begin(name, this);
        flashing = caster.Entity.GetComponent<FlashingColorComponent>();
        var materials = new List<Material>();
        foreach (var renderer in renderers)
        {
            originals.Add((renderer, renderer.SharedMaterials));
            renderer.SharedMaterials = [.. renderer.SharedMaterials.Select(_ => material)];
            // Read after the assignment, so that the modifiers change the materials now on the
            // renderer and not the earlier ones.
            materials.AddRange(renderer.Materials);
        }
        flashing?.SwitchMaterials();
        modifiers = new(values, colors, materials);
    }

    public void Update(float dt)
    {
        if (!isOver)
            modifiers.Update(dt);
    }

    public void ReturnToOriginalMaterial()
    {
        if (isOver)
            return;
        isOver = true;
        foreach (var (renderer, materials) in originals)
            renderer.SharedMaterials = materials;
        tracker.End(name, this);
        flashing?.SwitchMaterials();
    }
}

/// <summary>Tracks which parts of a fighter currently use another material.</summary>
internal sealed class ChangeMaterialTracker : Component
{
    private readonly Dictionary<string, MaterialSwap> ongoingByParentName = [];

    public void Begin(string name, MaterialSwap swap)
    {
        if (ongoingByParentName.TryGetValue(name, out var before))
            before.ReturnToOriginalMaterial();
        ongoingByParentName[name] = swap;
    }

    public void End(string name, MaterialSwap swap)
    {
        // Only the swap on record may clear the entry; one that has been replaced must not remove
        // its successor.
        if (ongoingByParentName.GetValueOrDefault(name) == swap)
            ongoingByParentName.Remove(name);
    }
}
