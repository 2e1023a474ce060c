/*
 * Draws one difficulty as locked or open and as selected or not, while the owning selector decides
 * both states. NameOf and IconOf derive a text key and a sprite name from the enum name, so
 * renaming an enum member also changes which text and sprite are looked up.
 */
namespace Vitrail.Lobby;

/// <summary>One row of a <see cref="DifficultySelectionView"/>.</summary>
public sealed class DifficultyItemView : Component
{
    [Child]
    private readonly Label lb_text;

    [Child]
    private readonly SceneObject sp_lock;

    public Difficulty Difficulty { get; init; }

    public static string NameOf(Difficulty difficulty) => LocalizationText.GetString($"{difficulty}".ToUpperInvariant());

    /// <summary>The stone of the difficulty's nodes.</summary>
    public static string IconOf(Difficulty difficulty) => $"icon_node_{difficulty}".ToLowerInvariant();

    /// <summary>
    /// A locked row turns grey and loses its name, but its click handler stays, so the selector can
    /// explain the refusal.
    /// </summary>
    public void Lock(bool isLocked)
    {
        Get<Button>()!.IsGrey = sp_lock.Active = isLocked;
        lb_text.Text = isLocked ? "" : NameOf(Difficulty);
    }

    public void Mark(bool isSelected) => Get<Shape>()!.Form = new GlassForm(Look.Of(isSelected ? Tone.Amber : Tone.Dark), 8);
}
