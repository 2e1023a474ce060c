namespace Vitrail.Online;

/// <summary>
/// NewsGeneralPackContainer parses panel names into these members, so renaming one cuts off its
/// button.
/// </summary>
public enum NewsPopupTabType
{
    Blood = 0,
    Aeon = 1,
    Supply = 2,
    Costume = 3,
    Featured = 4,
    CommunityEvent = 5,
    ResourcesCompensation = 6,
}

public enum ResourceNewsEventTabType
{
    News = 0,
    DailyLogin = 1,
    ChangeLogs = 2,
}
