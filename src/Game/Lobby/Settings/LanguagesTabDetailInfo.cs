/*
 * Offers the languages as a grid of buttons whose object names carry the language code. Build
 * makes one button per table entry, OnCreated fills in the labels, OnActivated tints the current
 * language, and OnClickButton turns the clicked name back into a code.
 */
namespace Vitrail.Lobby;

/// <summary>A button for each language, named after its code. A choice begins the game anew at the title.</summary>
public sealed class LanguagesTabDetailInfo : AbsTabDetailInfo
{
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

    internal static SceneObject Build() =>
        Kit.Grid("languages", 4, language.Select(each => Kit.Button(each.Code.ToString(), "", Tone.Violet, 176, 46)))
            .Align(Pivot.Center)
            .With(new LanguagesTabDetailInfo());

    /// <summary>
    /// The tint is refreshed in OnActivated instead, which also covers SettingPopup1, where the
    /// grid stands without tabs to call Show.
    /// </summary>
    protected override void OnShow() { }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Pairs buttons and names by position, so the search must return the buttons in the order
        // in which Build created them.
        foreach (var (button, (name, _)) in Owner.GetAllInChildren<Button>(includeInactive: true).Zip(language))
        {
            button.Owner.FindDeepChild("label")!.Get<Label>()!.Text = name;
            button.Clicked += OnClickButton;
        }
    }

    protected override void OnActivated()
    {
        // Must give the same text as a button's name, such as "PTBR", or no button is tinted
        // amber.
        var current = LanguageCodeMethod.HandleLanguage(LanguageCodeMethod.Parse(Localization.Language)).ToString();
        foreach (var button in Owner.Children)
            button.Get<Shape>()!.Form = new ButtonForm(Look.Of(button.Name == current ? Tone.Amber : Tone.Violet));
    }

    private void OnClickButton(SceneObject clicked)
    {
        // Closes whichever popup holds the grid before the scene changes; without one, this step
        // is skipped.
        Owner.GetInParents<AbsPopup>()?.Hide();
        LanguageCodeMethod.SelectLanguage(Enum.Parse<LanguageCode>(clicked.Name));
        Scenes.Load(nameof(SceneName.Title)).Done();
    }
}
