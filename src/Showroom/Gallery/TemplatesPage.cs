namespace Vitrail.Showroom;

/// <summary>Small templates that can be loaded by path. The screens take their tabs and buttons from the kit instead.</summary>
internal sealed class TemplatesPage : IGalleryPage
{
    private const string FadePath = "UIPrefabs/Battle/FadePanel";

    private static readonly string[] Paths =
    [
        AssetPaths.BASE_TAB_VIEW,
        AssetPaths.SETTING_TAB_VIEW,
        AssetPaths.LEADERBOARD_TAB_VIEW,
        AssetPaths.SEASONPROMO_TAB_VIEW,
        AssetPaths.STYLE_WEAPON_TAB_VIEW,
        AssetPaths.NEWS_TAB_VIEW,
        AssetPaths.ARCANA_TAB_VIEW,
        AssetPaths.BUTTON_WITH_LABEl,
        AssetPaths.BUTTON_WITH_LABEL_ACTIVE,
    ];

    public string Name => "Templates by path";

    public SceneObject Build()
    {
        var fade = Kit.Button("btn_fade", "fade", Tone.Blue).OnClick(ShowFade);
        return Kit.Column("templates", Kit.Backdrop(), Kit.Frame("frame", [.. Paths.Select(Line), fade]).Stretch(false));
    }

    private static SceneObject Line(string path)
    {
        var line = Kit.Row(Kit.Text("lb_path", Path.GetFileName(path)).Width(220)).Align(Pivot.Left);
        var piece = Templates.Instantiate(Templates.Find(path)!, line);
        piece.GetInChildren<Label>()!.TextKey = "CLAIM";
        piece.FindNearest("sp_icon")?.Get<Sprite>()!.SpriteName = "star";
        return line;
    }

    /// <summary>The colour that a skill may lay over a battle; it goes with the page.</summary>
    private static void ShowFade() =>
        TemplateUtils.InstantiateTemplate(Scenes.Find("templates")!, FadePath)!.GetInChildren<Shape>()!.Color = Look.Alert.WithAlpha(0.3f);
}
