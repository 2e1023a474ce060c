namespace Vitrail.Shell;

[Template(AssetPaths.TITLE_SCENE_POPUP)]
internal sealed class TitleSceneTemplate : ITemplate
{
    private const string Name = "vitrail",
        Atlas = "Title";

    public SceneObject Build(string path) =>
        new SceneObject("TitleScenePopup", new Widget(), new Panel(), new TitleSceneView())
            .Fill()
            .With(
                // The name and the button belong to the picture behind them, which stands in the middle at any window shape.
                Kit.Row("name", Name.Select(letter => new SceneObject($"{letter}", new Sprite(Atlas, $"{letter}")))).At(0, 268),
                Kit.Row(Start("btn_newGame", "labelNewGame", "NEW_GAME"), Start("btn_continue", "labelContinue", "BTN_CONTINUE"))
                    .At(0, -282),
                Kit.Row(Kit.IconButton("btn_Link", "globe", size: 54), Kit.IconButton("btn_setting", "gear", size: 54))
                    .Dock(Pivot.TopRight, 22, 18),
                Kit.Column(
                        Kit.Text("lb_version", TextLook.Small),
                        Kit.Text("lb_configVersion", TextLook.Small),
                        Kit.Text("lb_dBversion", TextLook.Small)
                    )
                    .Gap(2)
                    .Align(Pivot.Left)
                    .Dock(Pivot.BottomLeft, 22, 14)
            );

    /// <summary>The label that pulses lies over a text that stays, so that it can be read at any moment.</summary>
    private static SceneObject Start(string name, string label, string text)
    {
        var light = new Label
        {
            TextKey = text,
            FontSize = 22,
            Weight = FontWeight.Heavy,
            Color = Look.Gold,
        };
        return Kit.Button(name, text, width: 300, height: 64).With(new SceneObject(label, light).Fill(24, 24, 3, 3));
    }
}
