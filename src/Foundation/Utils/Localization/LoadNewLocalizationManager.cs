namespace Vitrail.Foundation;

/// <summary>For a scene that shows texts before the player's language is known: they are English there.</summary>
public sealed class LoadNewLocalizationManager : Component
{
    protected override void OnCreated()
    {
        Owner.Survives = true;
        Load();
    }

    public void Load() => Localization.Language = nameof(SystemLanguage.English);
}
