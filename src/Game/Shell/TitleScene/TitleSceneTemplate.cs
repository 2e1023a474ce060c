namespace Vitrail.Shell;

[Template(AssetPaths.TITLE_SCENE_POPUP)]
internal sealed class TitleSceneTemplate : ITemplate
{
    private const string Name = "vitrail",
        Atlas = "Title";
    private const int Gap = 12,
        NameHeight = 268;

    public SceneObject Build(string path) =>
        new SceneObject("TitleScenePopup", new Widget(), new Panel(), new TitleSceneView())
            .Fill()
            .With(
                BuildName().At(0, NameHeight),
                Start("btn_newGame", "labelNewGame", "NEW_GAME"),
                Start("btn_continue", "labelContinue", "BTN_CONTINUE"),
                Kit.IconButton("btn_setting", "gear", Tone.Violet, 54).Dock(Pivot.TopRight, 22, 18),
                Kit.IconButton("btn_Link", "globe", Tone.Violet, 54).Dock(Pivot.TopRight, 88, 18),
                Line("lb_version", 50),
                Line("lb_configVersion", 32),
                Line("lb_dBversion", 14)
            );

    private static SceneObject BuildName()
    {
        var name = Kit.Group("name");
        var letters = Name.Select(letter => new Sprite(Atlas, $"{letter}")).ToArray();
        var x = -(letters.Sum(letter => letter.Width) + Gap * (letters.Length - 1)) / 2f;
        foreach (var letter in letters)
        {
            name.With(new SceneObject(letter.SpriteName, letter).At(x + letter.Width / 2f, 0));
            x += letter.Width + Gap;
        }
        return name;
    }

    private static SceneObject Start(string name, string label, string term)
    {
        var button = Kit.Button(name, "", Tone.Green, 300, 64).At(0, -282);
        var text = button.FindChild("label")!.Localized(term).Get<Label>()!;
        // What pulses lies over a text that stays, so that it can be read at any moment.
        var light = new Label
        {
            FontSize = text.FontSize,
            Weight = text.Weight,
            Wraps = text.Wraps,
            Color = Look.Gold,
        };
        light.SetSize(text.Width, text.Height);
        return button.With(new SceneObject(label, light).Localized(term));
    }

    private static SceneObject Line(string name, int height) =>
        Kit.Text(name, "", TextLook.Small, 260, pivot: Pivot.Left).Dock(Pivot.BottomLeft, 22, height);
}
