namespace Vitrail.Lobby;

/// <summary>A button for each language, named after its code. A choice begins the game anew at the title.</summary>
public sealed class LanguagesTabDetailInfo : Component
{
    private const int Columns = 4,
        ButtonWidth = 166,
        ButtonHeight = 46;

    private static readonly (string Name, LanguageCode Code)[] language =
    [
        ("ภาษาไทย", LanguageCode.TH),
        ("한국어", LanguageCode.KO),
        ("简化字", LanguageCode.ZH),
        ("Deutsch", LanguageCode.DE),
        ("Italiano", LanguageCode.IT),
        ("日本語", LanguageCode.JA),
        ("Português", LanguageCode.PTBR),
        ("Русский язык", LanguageCode.RU),
        ("Español", LanguageCode.ES),
        ("Français", LanguageCode.FR),
        ("Bahasa Indonesia", LanguageCode.ID),
        ("Tiếng Việt", LanguageCode.VI),
        ("English", LanguageCode.EN),
    ];

    /// <summary>The page with its buttons, row by row around its middle.</summary>
    internal static SceneObject Build()
    {
        var page = Kit.Group("languages").With(new LanguagesTabDetailInfo());
        var rows = language.Chunk(Columns).ToArray();
        for (var row = 0; row < rows.Length; row++)
        {
            for (var column = 0; column < rows[row].Length; column++)
            {
                var (name, code) = rows[row][column];
                page.With(
                    Kit.Button(code.ToString(), name, Tone.Violet, ButtonWidth, ButtonHeight)
                        .At(
                            (column - (rows[row].Length - 1) / 2f) * (ButtonWidth + Look.Gap),
                            ((rows.Length - 1) / 2f - row) * (ButtonHeight + Look.Gap)
                        )
                );
            }
        }
        return page;
    }

    protected override void OnCreated()
    {
        foreach (var button in Owner.GetAllInChildren<Button>())
            button.Clicked += OnClickButton;
    }

    protected override void OnActivated()
    {
        var current = LanguageCodeMethod.HandleLanguage(LanguageCodeMethod.Parse(Localization.Language)).ToString();
        foreach (var button in Owner.Children)
            button.Get<Shape>()!.Form = new ButtonForm(Look.Of(button.Name == current ? Tone.Amber : Tone.Violet));
    }

    private void OnClickButton(SceneObject clicked)
    {
        Owner.GetInParents<AbsPopup>()?.Hide();
        LanguageCodeMethod.SelectLanguage(Enum.Parse<LanguageCode>(clicked.Name));
        Scenes.Load(nameof(SceneName.Title)).Done();
    }
}
