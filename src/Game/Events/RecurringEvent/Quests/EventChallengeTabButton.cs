/*
 * Labels a day's button: an open day gets the localized text with its number, a closed one the
 * bare number and the sp_icon object. It needs a Toggle component.
 */
namespace Vitrail.Events;

/// <summary>The button of one day of quests.</summary>
public sealed class EventChallengeTabButton : Component
{
    [Child("label")]
    private readonly Label lbName;

    [Child("sp_icon")]
    private readonly SceneObject deactive;

    [Child]
    private readonly SceneObject notify;

    public void Show(int day, bool isOpen, bool isSelected, bool hasNotice)
    {
        lbName.Text = isOpen ? string.Format(LocalizationText.GetString("DAILY_LOGIN_DAY"), day) : $"{day}";
        deactive.Active = !isOpen;
        notify.Active = hasNotice;
        Get<Toggle>()!.Start(isSelected);
    }
}
