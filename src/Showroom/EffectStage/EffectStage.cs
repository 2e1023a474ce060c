namespace Vitrail.Showroom;

/// <summary>A yard in which a hero shows the effects that skills are made of, one for each way to place or wear them.</summary>
public static class EffectStage
{
    public const string SceneName = "Effects";

    public static IEnumerable<SceneObject> Build()
    {
        var layer = Layers.Index(GameLayers.Interface[0]);
        var buttons = Kit.Grid(
                "effects",
                7,
                EffectSamples.All.Select(sample => Kit.Button($"btn_{sample.Name}", sample.Name, Tone.Violet, 140, 46))
            )
            .Dock(Pivot.Bottom, 0, 14);
        var view = InterfaceView.Create("Effects", layer, order: 1).With(buttons);
        view.SetLayerOfAll(layer);
        return [view, new("Stage", new EffectStageView())];
    }
}
