/*
 * Builds a strip with one label for each entry of Hints and fills it with the key names of the
 * device in use. Create names the labels hint_0, hint_1 and so on, and OnCreated collects them by
 * these names, so labels[i] always belongs to Hints[i]. OnFrame compares the label source and has
 * Write renew the texts only when it differs.
 */
namespace Vitrail.Battle;

/// <summary>Shows the key bindings of the current input device at the upper edge.</summary>
public sealed class PracticeHints : Component
{
    private static readonly (string Text, string[] Controls)[] Hints =
    [
        ("CONTROLS_MOVE", [GameControls.Left, GameControls.Right]),
        ("CONTROLS_JUMP", [GameControls.Jump]),
        ("CONTROLS_DASH", [GameControls.Dash]),
        ("CONTROLS_ATTACK", [GameControls.Attack]),
        ("PRACTICE_BLOW", [GameControls.Skill1]),
        ("PRACTICE_GATE", [GameControls.Skill2]),
        ("BACK", [GameControls.Back]),
    ];

    private readonly List<Label> labels = [];
    private (bool, object) shownFor;

    public static SceneObject Create()
    {
        var layer = Layers.Index(GameLayers.Interface[0]);
        var row = Kit.Strip("hints", Hints.Select((_, i) => Kit.Text($"hint_{i}", TextLook.Strong)))
            .Gap(30)
            .Padding(Look.Margin, 8)
            .Dock(Pivot.Top, 0, 10);
        var view = InterfaceView.Create("PracticeHints", layer, order: 1).With(row.With(new PracticeHints()));
        view.SetLayerOfAll(layer);
        return view;
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < Hints.Length; i++)
            labels.Add(Owner.FindChild($"hint_{i}")!.Get<Label>()!);
        // Fills in the texts and sets shownFor, so OnFrame has something to compare with.
        Write();
    }

    protected override void OnFrame()
    {
        if (shownFor != Controls.LabelSource)
            Write();
    }

    private void Write()
    {
        shownFor = Controls.LabelSource;
        for (var i = 0; i < labels.Count; i++)
        {
            // A hint with several controls lists their keys with a space between, as for left and
            // right.
            var keys = string.Join(' ', Hints[i].Controls.Select(Controls.LabelOf));
            labels[i].Text = $"{Markup.Colored(keys, Look.Gold)}  {LocalizationText.GetString(Hints[i].Text)}";
        }
    }
}
