namespace Vitrail.Collection;

/// <summary>A place where a material or a currency can be obtained.</summary>
public interface ILocationInfo
{
    string NameText { get; }

    /// <summary>The second line, shown if <see cref="IsShowSubText"/>.</summary>
    string DifficultyText { get; }
    bool IsShowSubText { get; }
    string IconName { get; }
    string AtlasName { get; }

    bool IsAvailable(MainCharacterData hero, ConfigManager configManager);

    string AvailableText(MainCharacterData hero, ConfigManager configManager);

    /// <summary>Takes the player there.</summary>
    /// <param name="binder">Of the current context.</param>
    void OnClick(InjectionBinder binder);
}
