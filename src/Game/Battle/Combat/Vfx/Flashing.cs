namespace Vitrail.Battle;

/// <summary>Lets everything that a fighter is drawn with flash, and puts it back as it was.</summary>
internal sealed class Flashing(SceneObject body, FlashingColorConfig.FlashInfo info)
{
    private const float Step = 0.02f;

    /// <summary>Units. A taller body flashes more weakly, or each hit would light up much of the screen.</summary>
    private const float FullFlashHeight = 2.4f;
    private const float MinStrength = 0.25f;

    private readonly List<Original> originals = [];
    private TaskHandle? task;

    /// <summary>Restarts from the beginning.</summary>
    public void Start()
    {
        Stop();
        Collect();
        task = Tasks.Run(Flash(), Segment.Fixed, body);
    }

    public void Stop()
    {
        task?.Stop();
        task = null;
        Reset();
    }

    /// <summary>The body is drawn with other materials from now on.</summary>
    public void ChangeMaterials()
    {
        Reset();
        if (task != null)
            Collect();
    }

    private IEnumerator<Wait> Flash()
    {
        var maxStrength = MaxStrength();
        var steps = MathF.Ceiling(info.duration / Step - 0.01f);
        for (var step = 1; step < steps; step++)
        {
            yield return Wait.Seconds(Step);
            var strength = maxStrength * info.curve.Sample(step / steps);
            foreach (var (material, _, _) in originals)
            {
                material.SetColor(info.colorKey, info.color);
                material.SetFloat(info.alphaKey, strength);
            }
        }
        yield return Wait.Seconds(Step);
        task = null;
        Reset();
    }

    /// <summary>Falls with the body's area, which keeps the amount of light about the same.</summary>
    private float MaxStrength()
    {
        var height = body.GetInChildren<Figure>()?.Body.Y ?? 0;
        return height <= FullFlashHeight ? 1 : MathF.Max(MinStrength, FullFlashHeight * FullFlashHeight / (height * height));
    }

    private void Collect()
    {
        foreach (var renderer in body.GetAllInChildren<Renderer>(includeInactive: true))
        foreach (var material in renderer.Materials)
            if (material.Has(info.alphaKey) && material.Has(info.colorKey))
                originals.Add(new(material, material.GetFloat(info.alphaKey), material.GetColor(info.colorKey)));
    }

    private void Reset()
    {
        foreach (var (material, alpha, color) in originals)
        {
            material.SetFloat(info.alphaKey, alpha);
            material.SetColor(info.colorKey, color);
        }
        originals.Clear();
    }

    private sealed record Original(Material Material, float Alpha, Color Color);
}
