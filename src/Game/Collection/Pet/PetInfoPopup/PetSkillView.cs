/*
 * Puts three finished texts into its labels; PetInfoPopup prepares them and hides the whole view
 * for a pet without an active skill.
 */
namespace Vitrail.Collection;

/// <summary>The heading of a skill's description.</summary>
public sealed class PetSkillView : Component
{
    [Child("lbSkillName")]
    private readonly Label lbName;

    [Child("lbSkillType")]
    private readonly Label lbType;

    [Child("lbSkillLevel")]
    private readonly Label lbLevel;

    public void Show(string title, string type, string level) => (lbName.Text, lbType.Text, lbLevel.Text) = (title, type, level);
}
