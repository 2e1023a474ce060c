namespace Vitrail.Foundation;

/// <summary>Stands in the first scene, so that texts are English until the player's language is known.</summary>
public sealed class LoadNewLocalizationManager : Component
{
    protected override void OnCreated()
    {
        Owner.Survives = true;
        Load();
    }

    public void Load() => Localization.Language = nameof(SystemLanguage.English);
}
