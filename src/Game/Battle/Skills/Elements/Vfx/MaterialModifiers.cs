/*
 * Reads each configured curve at the time elapsed since construction and writes the result into
 * those materials that have the named property. Numbers are written by the constructor, at time
 * zero, and again on each update, while colours are first written by an update. The material list
 * is shared by both kinds of modifier.
 */
namespace Vitrail.Battle;

/// <summary>Moves numbers and colours of materials over time. A material without a property is left alone.</summary>
internal sealed class MaterialModifiers
{
    private readonly List<VfxAction.MaterialValueModifier> values;
    private readonly List<VfxAction.MaterialColorModifier> colors;
    private readonly IReadOnlyList<Material> materials;
    private float elapsed;

    public MaterialModifiers(
        List<VfxAction.MaterialValueModifier> values,
        List<VfxAction.MaterialColorModifier> colors,
        IReadOnlyList<Material> materials
    )
    {
        this.values = values;
        this.colors = colors;
        this.materials = materials;
        MoveValues();
    }

    public void Update(float dt)
    {
        elapsed += dt;
        MoveValues();
        foreach (var color in colors)
        {
            var now = new Color(
                Channel(color.curveR, color.durationR),
                Channel(color.curveG, color.durationG),
                Channel(color.curveB, color.durationB),
                Channel(color.curveA, color.durationA)
            );
            foreach (var material in materials)
                if (material.Has(color.name))
                    material.SetColor(color.name, now);
        }
    }

    private void MoveValues()
    {
        foreach (var value in values)
        {
            // A curve that gives no value leaves the number in the materials as it was.
            if (value.curve.Over(elapsed, value.duration) is not { } now)
                continue;
            foreach (var material in materials)
                if (material.Has(value.name))
                    material.SetFloat(value.name, now);
        }
    }

    /// <summary>
    /// Colour curves run from 0 to 255 and materials take 0 to 1, so 51 becomes 0.2. A channel
    /// whose curve gives no value becomes 0, which for alpha means fully transparent.
    /// </summary>
    private float Channel(Curve curve, float duration) => (curve.Over(elapsed, duration) ?? 0) / 255;
}
