namespace Vitrail.Showroom;

/// <summary>A yard in which a hero shows the effects that skills are made of, one for each way to place or wear them.</summary>
public static class EffectStage
{
    public const string SceneName = "Effects";

    private const int PerLine = 7,
        Width = 150;

    public static IEnumerable<SceneObject> Build()
    {
        var layer = Layers.Index(GameLayers.Interface[0]);
        var buttons = Kit.Group("effects", PerLine * Width, 120).Dock(Pivot.Bottom, 0, 8);
        foreach (var (i, sample) in EffectSamples.All.Index())
            buttons.With(
                Kit.Button($"btn_{sample.Name}", sample.Name, Tone.Violet, Width - 10, 46)
                    .At((i % PerLine - (PerLine - 1) / 2f) * Width, i < PerLine ? 28 : -28)
            );
        var view = InterfaceView.Create("Effects", layer, order: 1).With(buttons);
        view.SetLayerOfAll(layer);
        return [view, new("Stage", new EffectStageView())];
    }
}
