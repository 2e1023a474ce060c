namespace Vitrail.Shell;

/// <summary>Takes the language that the player chose, or else that of the device.</summary>
public sealed class GetLanguagesFromLocalCmd : Command
{
    public override void Execute()
    {
        var name = Preferences.GetText(LanguageCodeMethod.LANGUAGES_CODE, Application.SystemLanguage.ToString());
        LanguageCodeMethod.SelectLanguage(LanguageCodeMethod.HandleLanguage(LanguageCodeMethod.Parse(name)));
    }
}
